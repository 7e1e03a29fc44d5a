import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TransferContact } from '@/services/ContactsService.types';

import { ContactListItem } from '../contacts/ContactListItem';

type Props = {
  contact: TransferContact;
  /** The handle by which the customer drags the row. */
  handle: ReactNode;
};

/** A row for a favourite, with a handle to move it and a star to remove it. */
export const FavouriteContactDragRow = ({ contact, handle }: Props) => (
  <View style={styles.row}>
    {handle}
    <View style={styles.contact}>
      <ContactListItem favouriteEnable isFavourite contact={contact} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingBottom: 8 },
  contact: { flex: 1 },
});
