import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { flashListProps } from '@/components/lists/flashListProps';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';
import { END_ROOM } from '@/theme/endRoom';

import { withoutOwnContact } from '../ownAccounts/ownContact';
import { ContactListItem, type ContactListItemProps } from './ContactListItem';
import { EmptyContactList } from './EmptyContactList';

type Props = Pick<ContactListItemProps, 'favouriteEnable' | 'transferType'> & {
  ref?: Ref<FlashListRef<TransferContact>>;
  /** All contacts. They tell whether an empty list is due to the search. */
  contacts: readonly TransferContact[];
  /** The contacts to show. */
  filteredContacts: readonly TransferContact[];
  /** Loads the contacts again. Only present when they could not be loaded. */
  retry?: (() => void) | undefined;
  /** Shown above the contacts, and scrolls with them. */
  header: ReactElement;
  /** Whether the header shows whom a search has found. The list is then empty without saying that it found nobody. */
  isFoundAbove?: boolean | undefined;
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

/** A scrollable list of contacts below a header. */
export function ContactList(props: Props) {
  const { ref, filteredContacts, header, favouriteEnable, transferType, isFoundAbove = false } = props;
  return (
    <FlashList
      {...flashListProps}
      ref={ref}
      nestedScrollEnabled
      data={filteredContacts}
      keyExtractor={({ token }) => token}
      renderItem={({ item }) => (
        <ContactListItem contact={item} favouriteEnable={favouriteEnable} transferType={transferType} />
      )}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={header}
      ListEmptyComponent={isFoundAbove ? null : <EmptyContactList {...emptyTexts(props)} />}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { padding: 16, paddingBottom: END_ROOM }, gap: { height: 8 } });
