import { StyleSheet, View } from 'react-native';

import { BodyText, Figures, SecondLine, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { Pill } from '../Pill';

type Props = {
  /** Nothing while nobody can tell. */
  total: { symbol: string | undefined; amount: number; gainedToday: number } | undefined;
  onPress: () => void;
};

/** What all the customer's funds are worth, and how the last day went. */
export function InvestmentAmountComponent({ total, onPress }: Props) {
  const { symbol, amount = 0, gainedToday = 0 } = total ?? {};
  const hasMoney = amount > 0;
  const link = hasMoney ? getText('fci.yields') : total ? undefined : getText('retry');
  return (
    <Touchable onPress={onPress} style={styles.well} testID="InvestmentAmountComponent">
      <View style={styles.line}>
        <BodyText color={Colors.white} text={getText('fci.totalAmountInvested')} style={styles.label} />
        {link ? <SecondLine semiBold color={Colors.white} text={link} /> : null}
        {hasMoney ? <Zivu name="chevron-right" size={16} color={Colors.white} /> : null}
      </View>
      <Figures
        bold
        size={FontSizes.thirtyTwo}
        color={Colors.white}
        text={total ? Formatter.currency(Math.max(amount, 0), symbol) : '-'}
        beside={64}
      />
      {hasMoney ? (
        <Pill
          arrow={gainedToday < 0 ? 'down' : 'up'}
          text={getText('fci.inTheLast24Hours', {
            amount: Formatter.currency(Math.abs(gainedToday), symbol),
          })}
          background={gainedToday < 0 ? PALE_RED : PALE_GREEN}
          style={styles.day}
        />
      ) : null}
    </Touchable>
  );
}

// On the blue, a see-through pill would turn grey.
const PALE_GREEN = '#DDF5E8';
const PALE_RED = '#FFDADA';

const styles = StyleSheet.create({
  well: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: `${Colors.blueGoal}33` },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  label: { flexGrow: 1 },
  day: { alignSelf: 'flex-start', paddingHorizontal: 12, paddingVertical: 4 },
});
