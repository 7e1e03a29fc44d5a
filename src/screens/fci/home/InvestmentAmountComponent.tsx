import { StyleSheet, View } from 'react-native';

import { BodyText, Figures, Heading, SecondLine, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import type { FundsTotal } from '../holdings';
import { Pill } from '../Pill';

type Props = {
  /** One total per currency; `undefined` while they are unknown. */
  totals: readonly FundsTotal[] | undefined;
  /** `undefined` when there are no details to show. */
  onPress: (() => void) | undefined;
};

function GainedToday({ symbol, gainedToday }: FundsTotal) {
  const amount = useAmountMask()(Formatter.currency(Math.abs(gainedToday), symbol));
  return (
    <Pill
      arrow={gainedToday < 0 ? 'down' : 'up'}
      text={getText('fci.inTheLast24Hours', { amount })}
      background={gainedToday < 0 ? PALE_RED : PALE_GREEN}
      style={styles.day}
    />
  );
}

/** The total value of the customer's funds, and today's gain or loss. */
export function InvestmentAmountComponent({ totals, onPress }: Props) {
  const mask = useAmountMask();
  const [first, ...others] = totals?.filter(({ amount }) => amount > 0) ?? [];
  const hasYields = first && onPress;
  const link = hasYields ? getText('fci.yields') : totals ? undefined : getText('retry');
  return (
    <Touchable disabled={!onPress} onPress={onPress} style={styles.well} testID="InvestmentAmountComponent">
      <View style={styles.line}>
        <BodyText color={Colors.white} text={getText('fci.totalAmountInvested')} style={styles.label} />
        {link ? <SecondLine semiBold color={Colors.white} text={link} /> : null}
        {hasYields ? <Zivu name="chevron-right" size={16} color={Colors.white} /> : null}
      </View>
      <Figures
        bold
        size={FontSizes.thirtyTwo}
        color={Colors.white}
        text={totals ? mask(Formatter.currency(first?.amount, first?.symbol)) : '-'}
        beside={64}
      />
      {first ? <GainedToday {...first} /> : null}
      {others.map((total) => (
        <View key={total.symbol} style={styles.other}>
          <Heading bold color={Colors.white} text={mask(Formatter.currency(total.amount, total.symbol))} />
          <GainedToday {...total} />
        </View>
      ))}
    </Touchable>
  );
}

// Opaque: on the blue background, a translucent pill would look grey.
const PALE_GREEN = '#DDF5E8';
const PALE_RED = '#FFDADA';

const styles = StyleSheet.create({
  well: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: `${Colors.blueGoal}33` },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  label: { flexGrow: 1 },
  other: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  day: { alignSelf: 'flex-start', paddingHorizontal: 12, paddingVertical: 4 },
});
