import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';
import { Colors } from '@/theme/Colors';

import { NewContactAccountModal } from '../newContact/NewContactAccountModal';
import { OwnAccounts } from '../ownAccounts/OwnAccounts';
import { withoutOwnContact } from '../ownAccounts/ownContact';
import type { TransferNavigation } from '../TransferStackParams';
import { AddContactButton } from './AddContactButton';
import { ContactList } from './ContactList';
import { ContactsHeading } from './ContactsHeading';
import { SearchContact } from './SearchContact';
import type { useFoundContacts } from './useFoundContacts';

type Props = {
  contacts: readonly TransferContact[];
  loading: boolean;
  /** Loads the contacts again; `undefined` unless they could not be loaded. */
  retry: (() => void) | undefined;
  search: ReturnType<typeof useFoundContacts>;
};

/** The tab with the customer's contacts. */
export function ContactsTab({ contacts, loading, retry, search }: Props) {
  const { found, isSearching, filterContacts } = search;
  const others = withoutOwnContact(found);
  const isFoundAbove = search.isFoundAbove(others);
  const navigation = useNavigation<TransferNavigation>();
  const [isAdding, setAdding] = useState(false);
  const add = () => setAdding(true);

  if (loading) {
    return (
      <View style={styles.fill}>
        <Loader visible testID="ContactsTab.loader" />
      </View>
    );
  }
  return (
    <View style={styles.fill}>
      <ContactList
        contacts={contacts}
        filteredContacts={others}
        isFoundAbove={isFoundAbove}
        retry={retry}
        header={
          <View style={styles.header}>
            <SearchContact
              contacts={contacts}
              filterContacts={filterContacts}
              backgroundColor={Colors.white}
            />
            {(isSearching && !isFoundAbove) || retry ? null : (
              <OwnAccounts
                contacts={contacts}
                onOpen={(contact) => navigation.navigate('ContactDetailsScreen', { contact })}
                onAdd={add}
              />
            )}
            <ContactsHeading text={getText('transfers.contacts')} />
            <AddContactButton onPress={add} />
          </View>
        }
      />
      <NewContactAccountModal visible={isAdding} onClose={() => setAdding(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, header: { marginBottom: 8 } });
