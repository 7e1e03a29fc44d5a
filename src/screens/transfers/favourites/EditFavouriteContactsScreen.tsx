import { use, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';

import { ContactList } from '../contacts/ContactList';
import { ContactsHeading } from '../contacts/ContactsHeading';
import { SearchContact } from '../contacts/SearchContact';
import { useContacts } from '../contacts/useContacts';
import { useFoundContacts } from '../contacts/useFoundContacts';
import type { TransferScreenProps } from '../TransferStackParams';
import { FavouritesEditor } from './FavouritesEditor';
import { findFavourites, idOf, isAmong, sortFavourites } from './favourites';
import { NoContacts } from './NoContacts';

const orderOf = (contacts: readonly TransferContact[]) => contacts.map(idOf).join();

/** The page on which customers choose and sort their favourites. Leaving it without saving undoes the changes. */
export function EditFavouriteContactsScreen({
  navigation,
  route,
}: TransferScreenProps<'EditFavouriteContactsScreen'>) {
  const { contacts, loading, retry } = useContacts(route.params.contacts);
  const { favouriteContacts, storedFavouriteContacts, syncFavouriteContacts, restoreFavouriteContacts } =
    use(UserPreferencesContext);
  const { found, isSearching, filterContacts, ...search } = useFoundContacts(contacts);
  const favourites = findFavourites(favouriteContacts, contacts);
  const isChanged = orderOf(favourites) !== orderOf(findFavourites(storedFavouriteContacts, contacts));
  const isSaved = useRef(false);

  const leave = useEffectEvent(() => {
    if (!isSaved.current) void restoreFavouriteContacts();
  });
  useEffect(() => () => leave(), []);

  function save() {
    isSaved.current = true;
    void syncFavouriteContacts(sortFavourites([], favourites));
    navigation.goBack();
  }

  if (contacts.length === 0 && !loading && !retry) return <NoContacts />;
  const isOther = (contact: TransferContact) => !isAmong(favouriteContacts, contact);
  const others = found.filter(isOther);
  const isFoundAbove = search.isFoundAbove(others);
  return (
    <ContainerParent loading={loading} testID="TransfersHomeScreen">
      <BorderRadiusCard>
        <ContactList
          favouriteEnable
          retry={retry}
          contacts={contacts.filter(isOther)}
          filteredContacts={others}
          isFoundAbove={isFoundAbove}
          header={
            <>
              <SearchContact contacts={contacts} filterContacts={filterContacts} />
              {isSearching && !isFoundAbove ? null : <FavouritesEditor favourites={favourites} />}
              <ContactsHeading text={getText('editFavouriteContacts.yourContacts')} />
            </>
          }
        />
        <View style={styles.button}>
          <MyButton
            label={getText('editFavouriteContacts.save')}
            disabled={!isChanged}
            onPressButton={save}
          />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ button: { paddingHorizontal: 16, paddingBottom: 16 } });
