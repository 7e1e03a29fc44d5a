import { StyleSheet, View } from 'react-native';

import { TextView, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Explains why a recent payment may not be shown yet. */
export const LatePaymentNotice = () => (
  <View style={styles.band}>
    <View style={styles.sign}>
      <Zivu name="alert-circle-outline" size={20} color={Colors.white} />
    </View>
    <TextView
      size={FontSizes.fontMin}
      color={Colors.mineShaft}
      text={getText('creditCardPaymentModal.latePaymentNotice')}
      style={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.grayLatePay,
  },
  /** A dark background, because the white icon can't be seen on the light band. */
  sign: { borderRadius: 10, backgroundColor: Colors.newGray },
  text: { flex: 1 },
});
