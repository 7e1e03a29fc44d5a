import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading } from '@/components';
import { getText } from '@/i18n/getText';
import { END_ROOM } from '@/theme/endRoom';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { ContactAccountRow } from '../contacts/ContactAccountRow';
import type { TransferScreenProps } from '../TransferStackParams';
import { draftTo } from './draftTo';

/** The page that asks which account of a contact gets the money. */
export function SelectAccountTransferScreen({
  navigation,
  route,
}: TransferScreenProps<'SelectAccountTransferScreen'>) {
  const { contact, scheduledTransfer = false } = route.params;
  return (
    <ContainerParent withPaddingBottom={false} testID="SelectAccountTransferScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.content}>
          <Heading
            align="center"
            text={getText('transfers.whichAccountAreYouTransfer')}
            style={styles.title}
          />
          {contact.subAccounts.map((account) => (
            <View key={account.token} style={GlobalStyles.card}>
              <ContactAccountRow
                account={account}
                onPress={() => navigation.navigate('TransferScreen', draftTo(account, scheduledTransfer))}
              />
            </View>
          ))}
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16, paddingBottom: END_ROOM },
  title: { marginTop: 16, marginBottom: 8 },
});
