import { StyleSheet, View } from 'react-native';

import { BodyText, ProgressBar, TextView, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanList } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';
import { writeKnown } from '@/utils/writeKnown';

import { isPaidOff } from './isPaidOff';

type Props = { loan: LoanList['activeLoans'][number]; onPress: () => void };

/** How much of a loan is paid. */
export function LoanProgressCard({ loan, onPress }: Props) {
  const { payedAmount, totalAmount } = loan;
  const isOver = isPaidOff(loan);
  const label = getText(isOver ? 'loans.alreadyPaid' : 'loans.youPaid');
  return (
    <Touchable onPress={onPress} style={styles.card} testID={`LoanProgressCard.${loan.loanId}`}>
      <BodyText color={Colors.newGray} text={label} />
      <View style={styles.amounts}>
        <TextView
          bold
          size={FontSizes.fontTitle}
          color={Colors.mineShaft}
          text={writeKnown(isOver ? totalAmount : payedAmount)}
        />
        {isOver ? null : (
          <BodyText
            text={getText('loans.fromAmountTo', {
              paid: '',
              remaining: writeKnown(totalAmount),
            }).trim()}
          />
        )}
      </View>
      <ProgressBar
        label={label}
        value={payedAmount}
        max={totalAmount}
        color={isOver ? Colors.newGreen : undefined}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...frame, gap: 4, padding: 16, paddingBottom: 20, backgroundColor: Colors.white },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8, marginBottom: 12 },
});
