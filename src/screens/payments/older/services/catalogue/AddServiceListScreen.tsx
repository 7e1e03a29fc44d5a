import { FlatList, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading, ListItem2, RetryLink } from '@/components';
import { PaymentModes } from '@/constants/PaymentModes';
import { getText } from '@/i18n/getText';
import { PaymentService } from '@/services/PaymentService';
import type { ServiceOrganization } from '@/services/PaymentService.types';
import { END_ROOM } from '@/theme/endRoom';
import { useAnswer } from '@/utils/useAnswer';

import { findByWord } from '../findByWord';
import type { PaymentsScreenProps } from '../PaymentsStackParams';

const childrenOf = (parent: ServiceOrganization | undefined) => {
  if (!parent) return PaymentService.getSectors();
  return parent.childType === 'SUBSECTOR'
    ? PaymentService.getSubSectors(parent.code)
    : PaymentService.getOrganization(parent.code);
};

/** The page that lists the sectors, or the organizations of one. */
export function AddServiceListScreen({ navigation, route }: PaymentsScreenProps<'AddServiceListScreen'>) {
  const { mode, parent, searchText = '' } = route.params;
  const { answer, loading, askAgain } = useAnswer({ about: parent?.code, ask: () => childrenOf(parent) });

  function open(entry: ServiceOrganization) {
    if (!entry.childType) navigation.navigate('AddServiceScreen', { organization: entry, mode });
    else if (entry.childType === 'SUBSECTOR' || entry.childType === 'ORGANIZATION')
      navigation.push('AddServiceListScreen', { parent: entry, mode });
  }
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="AddServiceListScreen">
      <BorderRadiusCard>
        <FlatList
          keyboardShouldPersistTaps="handled"
          data={findByWord(answer ?? [], searchText, ({ name }) => name)}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => (
            <ListItem2 chevron underline title={item.name} onPress={() => open(item)} />
          )}
          ListHeaderComponent={
            <Heading
              align="center"
              text={getText(
                mode === PaymentModes.PAY_SERVICE
                  ? 'payments.payService.sectorsSubtitle'
                  : 'payments.addService.sectorsSubtitle',
              )}
              style={styles.question}
            />
          }
          ListEmptyComponent={answer || loading ? undefined : <RetryLink onPress={askAgain} />}
          contentContainerStyle={styles.list}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ question: { padding: 16 }, list: { paddingBottom: END_ROOM } });
