import { StyleSheet, View } from 'react-native';

import { BottomModal, Heading, ListItem2 } from '@/components';
import type { PhoneContact } from '@/platform/contacts';
import { Colors } from '@/theme/Colors';

import { nameOfContact } from '../home/nameOfContact';
import { normalizeContactNumber } from '../home/normalizeContactNumber';
import { titleOfContact } from '../home/titleOfContact';
import { PhoneOwnerBadge } from '../PhoneOwnerBadge';

type Props = {
  visible: boolean;
  onClose: () => void;
  contact: PhoneContact;
  selectPhoneNumber: (phoneNumber: string) => void;
};

/** A sheet that asks which of a contact's numbers to top up. */
export function ContactNumberSheet({ contact, selectPhoneNumber, ...sheet }: Props) {
  const numbers = [...new Set(contact.phoneNumbers.map(({ number }) => number))];
  return (
    <BottomModal showGreyHeader {...sheet}>
      <View style={styles.sheet}>
        <View style={styles.person}>
          <PhoneOwnerBadge owner={nameOfContact(contact)} />
          <Heading align="center" accessibilityRole="header" text={titleOfContact(contact)} />
        </View>
        {numbers.map((number) => (
          <ListItem2
            chevron
            key={number}
            title={normalizeContactNumber(number)}
            onPress={() => selectPhoneNumber(normalizeContactNumber(number))}
            style={styles.number}
          />
        ))}
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 16, paddingBottom: 32 },
  person: { alignItems: 'center', gap: 8, marginBottom: 12 },
  number: { borderWidth: 1, borderColor: Colors.borderGrey },
});
