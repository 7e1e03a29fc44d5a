import { StyleSheet } from 'react-native';

import { DetailRow, ProgressBar, Title } from '@/components';
import { Pressable } from '@/components/buttons/Pressable';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { FixedTerm } from '@/services/FixedTermService.types';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { bankToday } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';

import { paidOf } from './paidOf';

type Props = { fixedTerm: FixedTerm; showDetailsModal: () => void };

/** A card with a deposit's maturity date, its progress while it is active, and its payout. */
export function FixedTermCard({ fixedTerm, showDetailsModal }: Props) {
  const { creationDate, expirationDate, currencyCode, statusType } = fixedTerm;
  const { label, amount } = paidOf(fixedTerm);
  const mask = useAmountMask();
  const isActive = statusType === 'ACTIVE';
  const [start, end] = [calendarDay(creationDate).valueOf(), calendarDay(expirationDate).valueOf()];
  const expiry = isActive
    ? getText('fixedTerms.expiresFixedTerms', { date: Formatter.dateCompleteYear(expirationDate) })
    : getText('fixedTerms.expiredFixedTerms', { date: Formatter.date(expirationDate) });
  return (
    <Pressable
      accessibilityRole="button"
      onPress={showDetailsModal}
      style={({ pressed }) => [GlobalStyles.card, styles.card, pressed && styles.pressed]}
      testID={`FixedTermCard.${fixedTerm.id}`}
    >
      <Title text={expiry} />
      {isActive ? (
        <ProgressBar
          label={expiry}
          value={bankToday().valueOf() - start}
          max={end - start}
          color={Colors.newGreen}
          style={styles.bar}
        />
      ) : null}
      <DetailRow title={label} description={mask(Formatter.currency(amount, symbolOf(currencyCode)))} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, paddingBottom: 8, borderWidth: 1, borderColor: Colors.white },
  pressed: { borderColor: Colors.newGreen },
  bar: { height: 3 },
});
