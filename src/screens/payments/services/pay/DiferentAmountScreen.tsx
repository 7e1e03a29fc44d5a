import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Chip, FieldPage, Heading, MoneyInput, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

import type { PaymentsScreenProps } from '../PaymentsStackParams';
import { openPayServiceConfirm } from './openPayServiceConfirm';

/** Asks how much of a service is paid. */
export function DiferentAmountScreen({ navigation, route }: PaymentsScreenProps<'DiferentAmountScreen'>) {
  const { service, account, withNoAmount = false } = route.params;
  const [amount, setAmount] = useState(0);
  const isTooMuch = exceeds(amount, withNoAmount ? account.countableBalance : (service.amount ?? 0));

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
      loading={false}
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
      <Heading align="center" text={getText('payments.enterAmount')} />
      <Chip
        text={`${getText('transfers.balance')}: ${Formatter.currency(account.countableBalance, account.symbol)}`}
        style={styles.balance}
      />
      <MoneyInput
        focus
        numberLength={9}
        currency={account.symbol}
        value={amount}
        isValid={isTooMuch}
        onChange={({ value }) => setAmount(value)}
        testID="DiferentAmountScreen.inputAmount"
      />
      {isTooMuch ? <Chip error text={getText('payments.invalidAmount')} style={styles.notice} /> : null}
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  balance: { marginTop: 16, marginBottom: 40 },
  notice: { marginTop: 12 },
});
