import { StyleSheet, View } from 'react-native';

import { Figures, TextView } from '@/components';
import { spokenAmount } from '@/components/inputs/spokenAmount';
import { spokenAs } from '@/components/texts/spokenAs';
import { symbolOf } from '@/constants/currencies';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = { amount: number; currency?: string | undefined };

/** The amount of a transfer just made, with small, raised decimals. */
export function DoneAmount({ amount, currency = 'ARS' }: Props) {
  const symbol = symbolOf(currency) ?? '$';
  const figures = Formatter.currency(amount, '');
  const [whole = '', decimals] = figures.split(',');
  const small = { semiBold: true, size: FontSizes.fontBigMedium, color: Colors.mineShaft };
  return (
    <View accessible {...spokenAs(spokenAmount(figures, symbol))} style={styles.amount}>
      <TextView {...small} text={symbol} />
      <Figures semiBold text={whole} />
      <TextView {...small} text={decimals} />
    </View>
  );
}

const styles = StyleSheet.create({ amount: { flexDirection: 'row', gap: 4 } });
