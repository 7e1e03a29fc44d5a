import { StyleSheet, View } from 'react-native';

import { AppPicture, SecondLine, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The yearly interest rate of a peso account, or a dash when the bank didn't send it. */
export const RemunerationRate = ({ value }: { value: string | number | undefined }) => (
  <View style={styles.box}>
    <SecondLine color={Colors.white} text={getText('accountMovements.remuneration')} />
    <View style={styles.row}>
      <AppPicture name="arrow_up" size={20} tintColor={Colors.white} />
      <TextView
        size={FontSizes.fontBigMedium2}
        color={Colors.white}
        text={value === undefined ? '-' : getText('account.paidRate', { rate: value })}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', marginBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
