import { useState } from 'react';
import { Keyboard } from 'react-native';

import { AmountQuestion, BottomModal, FieldPage, MyButton, Notice } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';
import { roundAmount } from '@/utils/roundAmount';

import type { LoansScreenProps } from '../LoansStackParams';
import { otherAmountProblem } from './otherAmountProblem';
import { paymentConfirmation } from './paymentConfirmation';
import { useDebt } from './useDebt';

/**
 * Asks for an amount to pay in advance. More than the next installment changes the others, which is explained first,
 * unless it pays off the loan.
 */
export function OtherAmountScreen({ navigation, route }: LoansScreenProps<'OtherAmountScreen'>) {
  const { account } = route.params;
  const { loan, due = route.params.due, spendable } = useDebt(route.params);
  const [amount, setAmount] = useState(0);
  const sheets = useSheets<'excess'>();
  const { amountToCancel } = loan;
  const problem = otherAmountProblem(amount, { amountToCancel, balance: spendable });

  const pay = () =>
    navigation.navigate('ConfirmScreen', paymentConfirmation(navigation, { account, loan, amount }));

  function goOn() {
    Keyboard.dismiss();
    const paysOff = amount >= roundAmount(amountToCancel); // `false` if the bank doesn't tell that amount
    if (exceeds(amount, due.amount) && !paysOff) sheets.show('excess');
    else pay();
  }

  return (
    <FieldPage
      foot={
        <MyButton
          label={getText('continue')}
          disabled={problem !== undefined || amount === 0}
          onPressButton={goOn}
          testID="OtherAmountScreen.buttonContinue"
        />
      }
      testID="OtherAmountScreen"
    >
      <AmountQuestion
        question={getText('loans.advancePayQuestion')}
        problem={problem}
        value={amount}
        onChange={setAmount}
        testID="OtherAmountScreen.amount"
      />
      <BottomModal showGreyHeader {...sheets.of('excess')} testID="OtherAmountScreen.excess">
        <Notice
          title={getText('loans.excessAmount')}
          text={getText('loans.infoOtherAmount', { date: Formatter.dateDayMonthYear(due.dueDate) })}
        >
          <MyButton
            label={getText('pay')}
            onPressButton={() => sheets.closeThen(pay)}
            testID="OtherAmountScreen.buttonPay"
          />
        </Notice>
      </BottomModal>
    </FieldPage>
  );
}
