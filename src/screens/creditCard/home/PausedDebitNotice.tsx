import { StyleSheet, View } from 'react-native';

import { TextView, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Reminds the customer to pay the statement themselves while the automatic debit is paused. */
export const PausedDebitNotice = () => (
  <View style={styles.box}>
    <View style={styles.words}>
      <TextView
        medium
        size={FontSizes.fontMin}
        color={Colors.mineShaft}
        text={getText('paymentCreditCard.pausedDebit')}
      />
      <TextView
        size={FontSizes.ten}
        color={Colors.mineShaft}
        text={getText('paymentCreditCard.payManualStopDebit')}
      />
    </View>
    <Zivu name="warning" size={24} color={Colors.darkYellow} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    padding: 12,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: Colors.darkYellow,
    backgroundColor: Colors.white,
  },
  words: { flex: 1 },
});
