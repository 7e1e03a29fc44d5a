import { FlatList, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, ListItem2, Zivu } from '@/components';
import { showDocument } from '@/store/showDocument';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';
import { openExternalUrl } from '@/utils/openExternalUrl';
import { useLoading } from '@/utils/useLoading';

import type { LegalDocument } from './LegalDocument';
import type { LegalScreenProps } from './LegalStackParams';
import { saveLegalDocument } from './saveLegalDocument';

/** The list of documents of one kind. A press opens one. */
export function LegalPDFViewerScreen({ route }: LegalScreenProps<'LegalPDFViewerScreen'>) {
  const { templates, isDigital } = route.params;
  const { loading: opening, waitFor } = useLoading();

  // After a failure the list stays open, so that the customer can try again.
  const open = (document: LegalDocument) =>
    !document.isFCI && document.url
      ? openExternalUrl(document.url).catch(showGenericError)
      : showDocument(waitFor(saveLegalDocument(document, isDigital)));

  return (
    <ContainerParent loading={opening} testID="LegalPDFViewerScreen">
      <BorderRadiusCard customStyle={styles.body}>
        <FlatList
          data={templates}
          keyExtractor={(_, index) => String(index)}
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
