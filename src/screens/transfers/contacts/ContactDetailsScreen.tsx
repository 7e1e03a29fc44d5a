import { use, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BorderRadiusCard,
  ContainerParent,
  ListItem2,
  RetryLink,
  Separator,
  Title,
  Zivu,
} from '@/components';
import { NewBeneficiaryModes } from '@/constants/NewBeneficiaryModes';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import { resetTo } from '@/navigation/resetTo';
import type { ContactSubAccount } from '@/services/ContactsService.types';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { capitalizeWords } from '@/utils/texts';
import { useLoading } from '@/utils/useLoading';

import { isAmong, toggleFavourite } from '../favourites/favourites';
import { isOwnContact } from '../ownAccounts/ownContact';
import type { TransferScreenProps } from '../TransferStackParams';
import { askToDelete } from './askToDelete';
import { ContactDescription } from './ContactDescription';
import { ContactDescriptionModal } from './ContactDescriptionModal';
import { ContactHead } from './ContactHead';
import { changeDescription, deleteAccount } from './changeContact';
import { DeletableAccountRow } from './DeletableAccountRow';
import { TransferToAccount } from './TransferToAccount';
import { useContacts } from './useContacts';

/** The page of a saved contact, to send them money or to change their accounts and description. */
export function ContactDetailsScreen({ navigation, route }: TransferScreenProps<'ContactDetailsScreen'>) {
  const { contact: opened } = route.params;
  const { contacts, retry, ...asking } = useContacts([opened]);
  const accounts = useStore((state) => state.app.accounts);
  const { storedFavouriteContacts, syncFavouriteContacts } = use(UserPreferencesContext);
  const known = contacts.find(
    ({ documentNumber, token }) => documentNumber === opened.documentNumber && token === opened.token,
  );
  const reloaded = known ?? (retry || asking.loading ? opened : { ...opened, subAccounts: [] });
  const contact = asking.isRenewing ? opened : reloaded; // the old list still has an account that was just deleted
  const { loading: isChanging, waitFor } = useLoading();
  const [isEditing, setEditing] = useState(false);
  const [destination, setDestination] = useState<ContactSubAccount>();

  const name = capitalizeWords(contact.subAccounts[0]?.contactName ?? contact.fullName).trim();
  const description = contact.descriptionName?.trim() ?? '';

  async function remove(account: ContactSubAccount) {
    const isDeleted = (await askToDelete(account)) && (await waitFor(deleteAccount(account)));
    if (!isDeleted) return;
    const subAccounts = contact.subAccounts.filter(({ token }) => token !== account.token);
    navigation.setParams({ contact: { ...contact, subAccounts } }); // shown until the contacts have loaded again
    if (subAccounts.length > 0) return;
    // Or the deleted contact would keep a place among the four favourites.
    const others =
      isAmong(storedFavouriteContacts, contact) && toggleFavourite(storedFavouriteContacts, contact);
    if (others) void syncFavouriteContacts(others);
    backFrom(navigation)();
  }
  const describe = changeDescription(contact, () => {
    if (navigation.isFocused())
      resetTo(navigation, [{ name: 'TransfersHomeScreen', params: { showTabIndex: 1 } }]);
  });
  const addAccount = () =>
    navigation.navigate('NewBeneficiaryScreen', {
      currencyCode: accounts[0]?.currency ?? 'ARS',
      mode: NewBeneficiaryModes.ADD_BENEFICIARY,
    });

  return (
    <ContainerParent loading={isChanging || asking.loading} testID="ContactDetailsScreen.container">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.content}>
          <ContactHead name={name}>
            {isOwnContact(contact) ? null : (
              <ContactDescription
                description={capitalizeWords(description)}
                onEdit={() => setEditing(true)}
              />
            )}
          </ContactHead>
          <Title accessibilityRole="header" text={getText('contact.accountEditTitle')} style={styles.title} />
          <Separator fullWidth />
          {contact.subAccounts.map((account) => (
            <DeletableAccountRow
              key={account.token}
              account={account}
              onPress={() => setDestination(account)}
              onDelete={() => void remove(account)}
            />
          ))}
          {retry ? <RetryLink onPress={retry} /> : null}
          <ListItem2
            title={getText('contact.addAccount')}
            titleStyle={{ color: Colors.dodgerBlue }}
            left={
              <View style={styles.add}>
                <Zivu name="plusWithCircle" size={24} stroke={Colors.dodgerBlue} />
              </View>
            }
            onPress={addAccount}
            testID="ContactDetailsScreen.addAccount"
          />
        </ScrollView>
      </BorderRadiusCard>
      <TransferToAccount destination={destination} onClose={() => setDestination(undefined)} />
      <ContactDescriptionModal
        visible={isEditing}
        onClose={() => setEditing(false)}
        name={name}
        previousValue={description}
        updateDescription={(text) => void waitFor(describe(text))}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 8 },
  title: { marginTop: 8, marginBottom: 8, paddingHorizontal: 16 },
  add: { width: 40, alignItems: 'center' },
});
