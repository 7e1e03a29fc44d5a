import { StyleSheet, View } from 'react-native';

import { AppPicture, BottomModal, Heading, ListItem2 } from '@/components';
import { getText } from '@/i18n/getText';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { Colors } from '@/theme/Colors';

import { ProviderLogo } from '../ProviderLogo';

type Props = {
  visible: boolean;
  onClose: () => void;
  contact: PhoneTopUpContact;
  onPressEdit: () => void;
  onPressCharge: () => void;
};

/** A sheet with the actions for a saved number: edit it, or top it up. */
export const SavedNumberSheet = ({ contact, onPressEdit, onPressCharge, ...sheet }: Props) => (
  <BottomModal showGreyHeader {...sheet}>
    <View style={styles.sheet}>
      <View style={styles.phone}>
        <ProviderLogo provider={contact.provider} />
        <Heading accessibilityRole="header" text={contact.phoneNumber} />
      </View>
      <ListItem2
        chevron
        left={<AppPicture name="edit" tintColor={Colors.dodgerBlue} />}
        title={getText('chargePhone.editLabel')}
        onPress={onPressEdit}
        style={styles.action}
      />
      <ListItem2
        chevron
        left={<AppPicture name="tecno" tintColor={Colors.dodgerBlue} />}
        title={getText('chargePhone.reChargeLabel')}
        onPress={onPressCharge}
        style={styles.action}
      />
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 16, paddingBottom: 32 },
  phone: { alignItems: 'center', gap: 4, marginBottom: 12 },
  action: { minHeight: 56, borderWidth: 1, borderColor: Colors.borderGrey },
});
