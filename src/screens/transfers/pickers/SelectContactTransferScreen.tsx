import { StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading } from '@/components';
import { EnumTransferType } from '@/constants/EnumTransferType';
import { getText } from '@/i18n/getText';

import { AddContactButton } from '../contacts/AddContactButton';
import { ContactList } from '../contacts/ContactList';
import { ContactsHeading } from '../contacts/ContactsHeading';
import { SearchContact } from '../contacts/SearchContact';
import { useContacts } from '../contacts/useContacts';
import { useFoundContacts } from '../contacts/useFoundContacts';
import { OwnAccounts } from '../ownAccounts/OwnAccounts';
import { withoutOwnContact } from '../ownAccounts/ownContact';
import type { TransferScreenProps } from '../TransferStackParams';
import { payContact } from './payContact';

/** The first page of a transfer, which asks who gets the money. */
export function SelectContactTransferScreen({
  navigation,
  route,
}: TransferScreenProps<'SelectContactTransferScreen'>) {
  const { scheduledTransfer = false } = route.params;
  const { contacts, loading, retry } = useContacts(route.params.contacts);
  const { found, filterContacts } = useFoundContacts(contacts);
  const add = () => navigation.push('InputContactInformationScreen', { contacts, scheduledTransfer });

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="SelectContactTransferScreen">
      <BorderRadiusCard>
        <ContactList
          contacts={contacts}
          retry={retry}
          filteredContacts={withoutOwnContact(found)}
          transferType={scheduledTransfer ? EnumTransferType.SCHEDULED_TRANSFER : EnumTransferType.TRANSFER}
          header={
            <View style={styles.header}>
              <Heading align="center" text={getText('transfers.whoGoingToTransfer')} style={styles.title} />
              <AddContactButton onPress={add} />
              {retry ? null : (
                <OwnAccounts
                  contacts={contacts}
                  onOpen={(contact) => payContact({ contact, scheduledTransfer, navigation })}
                  onAdd={add}
                />
              )}
              <ContactsHeading text={getText('contact.myContacts')} />
              <SearchContact contacts={contacts} filterContacts={filterContacts} />
            </View>
          }
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ header: { marginBottom: 8 }, title: { marginVertical: 16 } });
