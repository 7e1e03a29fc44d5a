import { AppPicture, InitialCharactersCircle } from '@/components';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { SavedCards } from '../../saved/SavedCards';
import { ProviderLogo } from '../ProviderLogo';

type Props = { contacts: readonly PhoneTopUpContact[]; onPress: (contact: PhoneTopUpContact) => void };

const circle = { width: 36, height: 36 };

/** The saved numbers, side by side. It returns to the first one when their count changes. */
export const SavedNumbersCarousel = ({ contacts, onPress }: Props) => (
  <SavedCards
    key={contacts.length}
    cards={contacts.map((contact) => {
      const { phoneNumber, phoneOwnerFullName: owner, provider } = contact;
      return {
        number: phoneNumber,
        owner,
        left: owner ? (
          <InitialCharactersCircle name={owner} size={FontSizes.fontMin} style={circle} />
        ) : (
          <AppPicture name="tecno" size={36} tintColor={Colors.mineShaft} />
        ),
        right: <ProviderLogo provider={provider} />,
        onPress: () => onPress(contact),
      };
    })}
  />
);
