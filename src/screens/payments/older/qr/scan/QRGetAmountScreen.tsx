import { useState } from 'react';
import { Keyboard } from 'react-native';

import { AmountQuestion, FieldPage, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { usePayingAccount } from '@/services/usePayingAccount';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

import type { QRScreenProps } from '../QRStackParams';

/** The page that asks for the amount when the shop's QR code contains none. */
export function QRGetAmountScreen({ navigation, route }: QRScreenProps<'QRGetAmountScreen'>) {
  const { paymentOrder, qr, arsAccount } = route.params;
  const { acquirer, order } = paymentOrder;
  const { balance, spendable } = usePayingAccount('ARS');
  const [amount, setAmount] = useState(0);
  const isTooMuch = exceeds(amount, spendable);

  function goOn() {
    Keyboard.dismiss();
    navigation.navigate('QRConfirmScreen', {
      paymentOrder: { acquirer, order: { ...order, totalAmount: amount, currency: 'ARS' } },
      qr,
      arsAccount,
    });
  }
  return (
    <FieldPage
      foot={
        <MyButton
          label={getText('qr.qrGetAmount.continue')}
          disabled={isTooMuch}
          onPressButton={goOn}
          testID="QRGetAmountScreen.buttonContinue"
        />
      }
      testID="QRGetAmountScreen"
    >
      <AmountQuestion
        question={getText('qr.qrGetAmount.subtitle', { name: acquirer.name })}
        note={getText('qr.qrGetAmount.balance', {
          balance: Formatter.currencyWithSpace(balance),
        })}
        problem={isTooMuch ? getText('qr.qrGetAmount.invalidAmountDueToBalance') : undefined}
        value={amount}
        onChange={setAmount}
        testID="QRGetAmountScreen.inputAmount"
      />
    </FieldPage>
  );
}
