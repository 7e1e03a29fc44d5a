import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** A card that says that the balance is too low for the payment, and what helps. */
export const QRInsufficientBalanceCard = () => (
  <View accessibilityLiveRegion="polite" style={styles.card}>
    <BodyText semiBold color={Colors.banelcoRed} text={getText('qr.confirmQR.error.salary')} />
    <BodyText color={Colors.banelcoRed} text={getText('qr.confirmQR.error.salaryDetail')} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.banelcoRed,
    backgroundColor: Colors.white,
  },
});
