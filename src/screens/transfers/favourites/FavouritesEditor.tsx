import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText } from '@/components';
import { SortableList } from '@/components/lists/SortableList';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';
import { Colors } from '@/theme/Colors';
import { capitalizeWords } from '@/utils/texts';

import { ContactsHeading } from '../contacts/ContactsHeading';
import { FavouriteContactDragRow } from './FavouriteContactDragRow';
import { idOf, sortFavourites } from './favourites';

type Props = { favourites: readonly TransferContact[] };

/** The list in which customers sort and remove their favourites. */
export function FavouritesEditor({ favourites }: Props) {
  const { favouriteContacts, setFavouriteContacts } = use(UserPreferencesContext);
  return (
    <>
      <View style={styles.head}>
        <ContactsHeading text={getText('editFavouriteContacts.favourites')} />
        {favouriteContacts.length > 0 ? (
          <LinkText
            semiBold
            text={getText('editFavouriteContacts.clearAll')}
            onPress={() => setFavouriteContacts([])}
            style={styles.clear}
          />
        ) : null}
      </View>
      <BodyText
        color={Colors.newGray}
        text={getText('editFavouriteContacts.limitMessage')}
        style={styles.limit}
      />
      {favourites.length > 0 ? (
        <SortableList
          items={favourites}
          keyOf={idOf}
          nameOf={({ fullName }) => capitalizeWords(fullName)}
          onSorted={(sorted) => setFavouriteContacts(sortFavourites(favouriteContacts, sorted))}
          renderItem={(contact, handle) => <FavouriteContactDragRow contact={contact} handle={handle} />}
        />
      ) : (
        <BodyText
          color={Colors.newGray}
          align="center"
          text={getText('editFavouriteContacts.emptyFavouritesList')}
          style={styles.empty}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 16,
  },
  /** Makes the touch area higher than the text. */
  clear: { paddingVertical: 12, marginVertical: -12 },
  limit: { marginBottom: 12 },
  empty: { padding: 16 },
});
