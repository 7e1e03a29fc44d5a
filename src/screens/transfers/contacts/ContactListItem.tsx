import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { InitialCharactersCircle, ListItem2, SecondLine, useLargeLetters } from '@/components';
import { EnumTransferType } from '@/constants/EnumTransferType';
import { getText } from '@/i18n/getText';
import type { TransferContact } from '@/services/ContactsService.types';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Toast from '@/utils/Toast';
import { capitalizeWords, cutText } from '@/utils/texts';

import { FavouriteStar } from '../favourites/FavouriteStar';
import { toggleFavourite } from '../favourites/favourites';
import { DescriptionTag } from '../history/DescriptionTag';
import { payContact } from '../pickers/payContact';
import type { TransferNavigation } from '../TransferStackParams';
import { countAccounts } from './countAccounts';

export type ContactListItemProps = {
  contact: TransferContact;
  /** Whether a tap adds the contact to the favourites, or removes it. */
  favouriteEnable?: boolean | undefined;
  isFavourite?: boolean | undefined;
  /** The kind of transfer that a tap starts. */
  transferType?: EnumTransferType | undefined;
};

/** A row for a contact. By default, a tap opens the contact's details. */
export function ContactListItem({
  contact,
  favouriteEnable = false,
  isFavourite = false,
  transferType,
}: ContactListItemProps) {
  const navigation = useNavigation<TransferNavigation>();
  const { favouriteContacts, setFavouriteContacts } = use(UserPreferencesContext);

  const largeLetters = useLargeLetters(); // if so, hides the initials to make room for the name

  const name = capitalizeWords(contact.fullName).trim();
  const description = favouriteEnable ? undefined : contact.descriptionName?.trim();
  const title = favouriteEnable || description ? cutText(name, isFavourite ? 25 : 27) : name;
  const spoken = getText(isFavourite ? 'contact.spoken.removeFavourite' : 'contact.spoken.addFavourite', {
    name,
  });

  function mark() {
    const list = toggleFavourite(favouriteContacts, contact);
    if (list) setFavouriteContacts(list);
    else Toast.show(getText('editFavouriteContacts.maxReached'));
  }
  function press() {
    if (favouriteEnable) return mark();
    if (!transferType) return navigation.navigate('ContactDetailsScreen', { contact });
    const scheduledTransfer = transferType === EnumTransferType.SCHEDULED_TRANSFER;
    payContact({ contact, scheduledTransfer, navigation });
  }

  return (
    <View style={GlobalStyles.card}>
      <ListItem2
        title={title}
        labelTitle={description ? <SecondLine text={countAccounts(contact)} /> : null}
        subtitle={description ? undefined : countAccounts(contact)}
        subtitleStyle={styles.count}
        additionalData={<DescriptionTag text={description} />}
        left={
          favouriteEnable && largeLetters ? null : (
            <InitialCharactersCircle name={name} style={styles.person} />
          )
        }
        right={favouriteEnable ? <FavouriteStar isFavourite={isFavourite} /> : null}
        accessibilityLabel={favouriteEnable ? spoken : undefined}
        onPress={press}
        testID={`TransferHomeScreen.button${name}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  count: { fontSize: FontSizes.fontMin, lineHeight: 16, color: Colors.newGray },
  person: { width: 40, height: 40, borderRadius: 20 },
});
