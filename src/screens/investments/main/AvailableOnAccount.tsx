import { StyleSheet, View } from 'react-native';

import { AccountAmount, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { useAccountIn } from '@/store/useAccountIn';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The balance of the account that pays for the selected trade. */
export function AvailableOnAccount({ currency }: { currency: 'ARS' | 'USD' }) {
  const account = useAccountIn(currency);
  return (
    <View style={styles.box}>
      <TextView size={FontSizes.fontMin} color={Colors.white} text={getText('dolarMep.availableOnAccount')} />
      <AccountAmount amount={Number(account?.countableBalance ?? 0)} isoName={currency} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { paddingTop: 8, paddingHorizontal: 16 } });
