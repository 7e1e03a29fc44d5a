import { FlatList } from 'react-native';

import { ListItem2, Loader, RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import type { PhoneContact } from '@/platform/contacts';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';

import { PhoneOwnerBadge } from '../PhoneOwnerBadge';
import { findContacts } from './findContacts';
import { nameOfContact } from './nameOfContact';
import { TopUpListNotice } from './TopUpListNotice';
import { titleOfContact } from './titleOfContact';
import { useDeviceContacts } from './useDeviceContacts';

type Props = { searchText: string; onPress: (contact: PhoneContact) => void };

/** The tab with the phone's own contacts, whose numbers the customer needn't type. */
export function ContactsTab({ searchText, onPress }: Props) {
  const { contacts, isAllowed, allow, loading, retry } = useDeviceContacts();
  if (!isAllowed)
    return (
      <TopUpListNotice
        title={getText('chargePhone.permissionTitle')}
        button={getText('chargePhone.permissionLabel')}
        onPress={() => void allow()}
      />
    );
  if (loading && contacts.length === 0) return <Loader visible backgroundColor={Colors.transparent} />;
  return (
    <FlatList
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      data={findContacts(contacts, searchText)}
      keyExtractor={(contact, index) => `${nameOfContact(contact)} ${index}`}
      renderItem={({ item }) => (
        <ListItem2
          underline
          left={<PhoneOwnerBadge owner={nameOfContact(item)} />}
          title={titleOfContact(item)}
          onPress={() => onPress(item)}
        />
      )}
      ListEmptyComponent={
        retry ? (
          <RetryLink onPress={() => void retry()} />
        ) : (
          <TopUpListNotice title={getText('chargePhone.emptyContactList')} />
        )
      }
      contentContainerStyle={{ paddingBottom: END_ROOM }}
    />
  );
}
