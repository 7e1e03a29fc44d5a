import { useState } from 'react';
import { Keyboard } from 'react-native';

import { AmountQuestion, FieldPage, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { usePayingAccount } from '@/services/usePayingAccount';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

import type { PaymentsScreenProps } from '../PaymentsStackParams';
import { openPayServiceConfirm } from './openPayServiceConfirm';

/** The page that asks for the amount to pay for a service. */
export function DiferentAmountScreen({ navigation, route }: PaymentsScreenProps<'DiferentAmountScreen'>) {
  const { service, account, withNoAmount = false } = route.params;
  const { balance, spendable } = usePayingAccount(account.currency, account.cbu);
  const [amount, setAmount] = useState(0);
  const isTooMuch = exceeds(amount, withNoAmount ? spendable : (service.amount ?? 0));

  function goOn() {
    Keyboard.dismiss();
    openPayServiceConfirm({
      service: { ...service, manuallyAdded: withNoAmount },
      account,
      amount,
      navigation,
    });
  }
  return (
    <FieldPage
      foot={
        <MyButton
          label={getText('continue')}
          disabled={amount === 0 || (isTooMuch && !withNoAmount)}
          onPressButton={goOn}
          testID="DiferentAmountScreen.buttonContinue"
        />
      }
      testID="DiferentAmountScreen"
    >
      <AmountQuestion
        question={getText('payments.enterAmount')}
        note={`${getText('transfers.balance')}: ${Formatter.currency(balance, account.symbol)}`}
        problem={isTooMuch ? getText('payments.invalidAmount') : undefined}
        numberLength={9}
        currency={account.symbol}
        value={amount}
        onChange={setAmount}
        testID="DiferentAmountScreen.inputAmount"
      />
    </FieldPage>
  );
}
