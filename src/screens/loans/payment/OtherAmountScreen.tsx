import { useState } from 'react';
import { Keyboard } from 'react-native';

import { BottomModal, FieldPage, Heading, MoneyInput, MyButton, Notice, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';
import { useSheets } from '@/utils/useSheets';

import type { LoansScreenProps } from '../LoansStackParams';
import { otherAmountProblem } from './otherAmountProblem';
import { paymentConfirmation } from './paymentConfirmation';
import { usePesoBalance } from './usePesoBalance';

/** How much to pay ahead. What goes beyond the next due changes the plan, so that is said first. */
export function OtherAmountScreen({ navigation, route }: LoansScreenProps<'OtherAmountScreen'>) {
  const { account, loan, due } = route.params;
  const [amount, setAmount] = useState(0);
  const sheets = useSheets<'excess'>();
  const { amountToCancel } = loan;
  const problem = otherAmountProblem(amount, { amountToCancel, balance: usePesoBalance() });

  const pay = () =>
    navigation.navigate('ConfirmScreen', paymentConfirmation(navigation, { account, loan, amount }));

  function goOn() {
    Keyboard.dismiss();
    if (exceeds(amount, due.amount)) sheets.show('excess');
    else pay();
  }

  return (
    <FieldPage
      loading={false}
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
      <Heading align="center" text={getText('loans.advancePayQuestion')} style={{ marginBottom: 32 }} />
      <MoneyInput
        focus
        numberLength={9}
        value={amount}
        isValid={problem !== undefined}
        onChange={({ value }) => setAmount(Number.isNaN(value) ? 0 : value)}
        testID="OtherAmountScreen.amount"
      />
      <TextView
        semiBold
        accessibilityLiveRegion="polite"
        align="center"
        size={FontSizes.fontSubTitle}
        color={Colors.banelcoRed}
        text={problem}
        style={{ marginTop: 24 }}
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
