import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Chip, FieldPage, Heading, MoneyInput, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

import type { QRScreenProps } from '../QRStackParams';

/** Asks how much a shop gets whose code doesn't say it. */
export function QRGetAmountScreen({ navigation, route }: QRScreenProps<'QRGetAmountScreen'>) {
  const { paymentOrder, qr, arsAccount } = route.params;
  const { acquirer, order } = paymentOrder;
  const [amount, setAmount] = useState(0);
  const isTooMuch = exceeds(amount, arsAccount.countableBalance);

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
      loading={false}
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
      <Heading align="center" text={getText('qr.qrGetAmount.subtitle', { name: acquirer.name })} />
      <Chip
        text={getText('qr.qrGetAmount.balance', {
          balance: Formatter.currencyWithSpace(arsAccount.countableBalance),
        })}
        style={styles.balance}
      />
      <MoneyInput
        focus
        value={amount}
        isValid={isTooMuch}
        onChange={({ value }) => setAmount(value)}
        testID="QRGetAmountScreen.inputAmount"
      />
      {isTooMuch ? (
        <Chip error text={getText('qr.qrGetAmount.invalidAmountDueToBalance')} style={styles.notice} />
      ) : null}
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  balance: { marginTop: 16, marginBottom: 40 },
  notice: { marginTop: 12 },
});
