import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Figures, MyButton, ProgressBar } from '@/components';
import { getText } from '@/i18n/getText';
import type { Loan, LoanList } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import { writeKnown } from '@/utils/writeKnown';

import { RatesChip } from '../RatesChip';
import { isPaidOff } from './isPaidOff';

type Props = {
  loan: LoanList['activeLoans'][number];
  /** The loan's details, which include its rates. `undefined` when they aren't known. */
  detail: Loan | undefined;
  visible: boolean;
  onClose: () => void;
  /** `undefined` when there is nothing to pay. */
  onPay: (() => void) | undefined;
};

/** A sheet that shows how much of a loan is paid, with a button to pay more of it in advance. */
export function AdvancePaymentModal({ loan, detail, onPay, ...sheet }: Props) {
  const { payedAmount, totalAmount } = loan;
  const isOver = isPaidOff(loan);
  const label = getText(isOver ? 'loans.alreadyPaid' : 'loans.youPaid');
  return (
    <BottomModal showGreyHeader testID="AdvancePaymentModal" {...sheet}>
      <View style={styles.content}>
        <BodyText align="center" text={label} />
        <Figures bold align="center" text={writeKnown(payedAmount)} />
        <ProgressBar
          label={label}
          value={payedAmount}
          max={totalAmount}
          color={isOver ? Colors.newGreen : undefined}
          style={styles.bar}
        />
        {detail ? <RatesChip cft={detail.cft} tna={detail.tna} /> : null}
        <BodyText
          align="center"
          text={getText('loans.modalDescription')}
          testID="AdvancePaymentModal.textDescription"
        />
        {onPay ? (
          <MyButton
            label={getText('loans.payDue')}
            onPressButton={onPay}
            testID="AdvancePaymentModal.buttonPay"
          />
        ) : null}
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingBottom: 24 },
  bar: { alignSelf: 'center', width: '85%' },
});
