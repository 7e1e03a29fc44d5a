import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { InitialCharactersCircle, Title, useLargeLetters, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';
import { Colors } from '@/theme/Colors';
import { capitalizeWords, cutText } from '@/utils/texts';
import { useAnswer } from '@/utils/useAnswer';

import type { TransferNavigation } from '../TransferStackParams';
import { FavouriteSlot } from './FavouriteSlot';
import { findFavourites, idOf, MOST_FAVOURITES } from './favourites';

const SLOT = 72;
/** Width of a contact in large letters. It fits the longest name, and the edge of the next contact stays visible. */
const WIDE_SLOT = 156;

type Props = {
  contacts: readonly TransferContact[];
  loading: boolean;
  /** Passed on to the page that edits the favourites. */
  accounts: readonly SavingAccount[];
};

/** Returns the first and the last name, each shortened. */
function shortNameOf(fullName: string): string[] {
  const words = fullName.trim().split(/\s+/);
  return [words.at(0), words.at(-1)].map((word) => cutText(capitalizeWords(word), 14));
}

/** The customer's favourite contacts, side by side. A tap opens the contact's details. */
export function FavouriteContactsBar({ contacts, loading, accounts }: Props) {
  const navigation = useNavigation<TransferNavigation>();
  const { storedFavouriteContacts, errorFavouriteContacts, getFavouriteContacts } =
    use(UserPreferencesContext);

  const isLarge = useLargeLetters();
  const width = isLarge ? WIDE_SLOT : SLOT;

  useAnswer({ ask: getFavouriteContacts });

  if (errorFavouriteContacts) return null;
  const favourites = findFavourites(storedFavouriteContacts, contacts);
  const edit = () => navigation.navigate('EditFavouriteContactsScreen', { contacts, accounts });
  return (
    <View testID="FavouriteContactsBar">
      <View style={styles.head}>
        <Title
          color={Colors.white}
          accessibilityRole="header"
          text={getText('editFavouriteContacts.favourites')}
        />
        <Title
          color={Colors.white}
          text={getText('edit')}
          onPress={edit}
          style={styles.edit}
          testID="FavouriteContactsBar.edit"
        />
      </View>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={[styles.slots, isLarge && styles.large]}
      >
        {favourites.map((contact) => (
          <FavouriteSlot
            key={idOf(contact)}
            circle={
              <InitialCharactersCircle
                name={contact.fullName}
                style={styles.person}
                textStyle={styles.initials}
              />
            }
            words={shortNameOf(contact.fullName)}
            width={width}
            onPress={() => navigation.navigate('ContactDetailsScreen', { contact })}
            testID={`FavouriteContactsBar.${idOf(contact)}`}
          />
        ))}
        {favourites.length < MOST_FAVOURITES && !loading ? (
          <FavouriteSlot
            circle={
              <View style={[styles.person, styles.free]}>
                <Zivu name="more" size={24} stroke={Colors.white} />
              </View>
            }
            words={[getText('add')]}
            width={width}
            onPress={edit}
            testID="FavouriteContactsBar.add"
          />
        ) : null}
        {[...Array(Math.max(0, MOST_FAVOURITES - 1 - favourites.length)).keys()].map((free) => (
          <View key={free} style={{ width }} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 16 },
  /** Makes the touch area higher than the text. */
  edit: { paddingVertical: 12, marginVertical: -12 },
  strip: { marginTop: 12, marginHorizontal: -12 }, // aligns the first circle with the title
  slots: {
    flexGrow: 1,
    justifyContent: 'space-between',
    minHeight: 88, // the same height with one or two words under the circles
  },
  large: { gap: 8 },
  person: { width: 48, height: 48, marginBottom: 8, borderRadius: 24, backgroundColor: Colors.white },
  initials: { color: Colors.brandBlue },
  free: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.white,
    backgroundColor: Colors.transparent,
  },
});
