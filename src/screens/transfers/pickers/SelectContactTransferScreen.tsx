import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading } from '@/components';
import { EnumTransferType } from '@/constants/EnumTransferType';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';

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

/** The free space above the content of a `ContactList`. */
const LIST_PADDING = 16;

/** The first page of a transfer, which asks who gets the money. */
export function SelectContactTransferScreen({
  navigation,
  route,
}: TransferScreenProps<'SelectContactTransferScreen'>) {
  const { scheduledTransfer = false } = route.params;
  const { contacts, loading, retry } = useContacts(route.params.contacts);
  const { found, isSearching, filterContacts, ...search } = useFoundContacts(contacts);
  const others = withoutOwnContact(found);
  const isFoundAbove = search.isFoundAbove(others);
  const list = useRef<FlashListRef<TransferContact>>(null);
  const tops = useRef({ own: 0, others: 0 });
  useEffect(() => {
    // On small phones, the keyboard would cover whom a search finds, or the field.
    const offset = LIST_PADDING + (isFoundAbove ? tops.current.own : tops.current.others);
    if (isSearching) list.current?.scrollToOffset({ offset, animated: true });
  }, [isSearching, isFoundAbove]);
  const add = () => navigation.push('InputContactInformationScreen', { contacts, scheduledTransfer });

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="SelectContactTransferScreen">
      <BorderRadiusCard>
        <ContactList
          ref={list}
          contacts={contacts}
          retry={retry}
          filteredContacts={others}
          isFoundAbove={isFoundAbove}
          transferType={scheduledTransfer ? EnumTransferType.SCHEDULED_TRANSFER : EnumTransferType.TRANSFER}
          header={
            <View style={styles.header}>
              <Heading align="center" text={getText('transfers.whoGoingToTransfer')} style={styles.title} />
              <AddContactButton onPress={add} />
              {retry ? null : (
                <View
                  onLayout={({ nativeEvent }) => {
                    tops.current.own = nativeEvent.layout.y;
                  }}
                >
                  <OwnAccounts
                    contacts={contacts}
                    onOpen={(contact) => payContact({ contact, scheduledTransfer, navigation })}
                    onAdd={add}
                  />
                </View>
              )}
              <View
                onLayout={({ nativeEvent }) => {
                  tops.current.others = nativeEvent.layout.y;
                }}
              >
                <ContactsHeading text={getText('contact.myContacts')} />
              </View>
              <SearchContact contacts={contacts} filterContacts={filterContacts} />
            </View>
          }
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ header: { marginBottom: 8 }, title: { marginVertical: 16 } });
