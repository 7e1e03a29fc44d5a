import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, ListItem2, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import type { LegalDocument } from './LegalDocument';
import type { LegalScreenProps } from './LegalStackParams';
import { openLegalDocument } from './openLegalDocument';

/** The documents of one kind, each to open. */
export function LegalPDFViewerScreen({ route }: LegalScreenProps<'LegalPDFViewerScreen'>) {
  const { templates, isDigital } = route.params;
  const [opening, setOpening] = useState(false);

  async function open(document: LegalDocument) {
    setOpening(true);
    await openLegalDocument(document, isDigital).catch(noop); // the list stays, to try again
    setOpening(false);
  }

  return (
    <ContainerParent loading={opening} testID="LegalPDFViewerScreen">
      <BorderRadiusCard customStyle={styles.body}>
        <FlatList
          data={templates}
          keyExtractor={({ docType, idDocBantotal }) => `${docType} ${idDocBantotal}`}
          renderItem={({ item }) => (
            <ListItem2
              underline
              title={item.fileName}
              right={<Zivu name="file-download" size={30} color={Colors.dodgerBlue} />}
              onPress={() => void open(item)}
              style={styles.row}
            />
          )}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ body: { backgroundColor: Colors.white }, row: { minHeight: 58 } });
