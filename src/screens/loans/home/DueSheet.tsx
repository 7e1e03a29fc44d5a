import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Figures, Heading, MyButton, SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanDue } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

import { dueState } from './dueState';

function noteOf(due: LoanDue) {
  const state = dueState(due);
  if (state === 'unpaid') return { text: getText('loans.unPaid'), color: Colors.banelcoRed };
  const dueDate = Formatter.dateDayMonthYear(due.dueDate);
  return {
    text: state === 'paid' ? getText('loans.paid') : getText('loans.debitInAccout', { dueDate }),
    color: Colors.greenGoal2,
  };
}

type Props = {
  due: LoanDue;
  visible: boolean;
  onClose: () => void;
  /** `undefined` except for the oldest unpaid installment: no other can be paid here. */
  onPay: (() => void) | undefined;
};

/** A sheet with an installment's amount, and whether it is paid, overdue or still to be debited. */
export const DueSheet = ({ due, onPay, ...sheet }: Props) => (
  <BottomModal showGreyHeader testID="LoanDueItem.sheet" {...sheet}>
    <View style={styles.content}>
      <Heading
        align="center"
        accessibilityRole="header"
        text={getText('loans.due', { due: due.dueNumber })}
      />
      <Figures bold align="center" text={writeKnown(due.amount)} />
      <View style={styles.box}>
        <BodyText semiBold align="center" {...noteOf(due)} />
        {dueState(due) === 'pending' ? <SecondLine align="center" text={getText('loans.dueInfo')} /> : null}
      </View>
      {onPay ? (
        <MyButton
          label={getText(dueState(due) === 'unpaid' ? 'pay' : 'loans.payDue')}
          onPressButton={onPay}
          testID="LoanDueItem.buttonPay"
        />
      ) : null}
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16, paddingBottom: 24 },
  box: { ...frame, gap: 4, marginTop: 8, padding: 16 },
});
