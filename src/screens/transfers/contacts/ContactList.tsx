import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListCell } from '@/components/lists/ListCell';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';

import { withoutOwnContact } from '../ownAccounts/ownContact';
import { ContactListItem, type ContactListItemProps } from './ContactListItem';
import { EmptyContactList } from './EmptyContactList';

type Props = Pick<ContactListItemProps, 'favouriteEnable' | 'transferType'> & {
  /** All that there are. */
  contacts: readonly TransferContact[];
  /** Those to show. */
  filteredContacts: readonly TransferContact[];
  /** The contacts could not be had. */
  retry?: (() => void) | undefined;
  /** Scrolls with the list. */
  header: ReactElement;
};

function emptyTexts({ contacts, favouriteEnable, retry }: Props) {
  if (retry) return { title: getText('noData'), onRetry: retry };
  if (favouriteEnable && contacts.length === 0)
    return { title: getText('editFavouriteContacts.emptyContactList') };
  if (!favouriteEnable && withoutOwnContact(contacts).length === 0)
    return {
      title: getText('contact.hasNotContactsTitle'),
      subtitle: getText('contact.hasNotContactsSubtitle'),
    };
  return {
    title: getText('contact.emptyFilterResultTitle'),
    subtitle: getText('contact.emptyFilterResultSubtitle'),
  };
}

const Gap = () => <View style={styles.gap} />;

/** A page of contacts under whatever else the page shows. */
export function ContactList(props: Props) {
  const { filteredContacts, header, favouriteEnable, transferType } = props;
  return (
    <FlashList
      CellRendererComponent={ListCell}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      data={filteredContacts}
      keyExtractor={({ token }) => token}
      renderItem={({ item }) => (
        <ContactListItem contact={item} favouriteEnable={favouriteEnable} transferType={transferType} />
      )}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={header}
      ListEmptyComponent={<EmptyContactList {...emptyTexts(props)} />}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { padding: 16, paddingBottom: 24 }, gap: { height: 8 } });
