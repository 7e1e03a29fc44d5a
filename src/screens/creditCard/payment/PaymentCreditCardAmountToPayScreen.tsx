import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Chip, FieldPage, Heading, MoneyInput, MyButton, SecondLine } from '@/components';
import { AmountProblem } from '@/components/inputs/AmountProblem';
import { CurrencySymbol } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import Formatter from '@/utils/Formatter';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { useOwnCards } from '../useOwnCards';
import { covers } from './amountsToPay';
import { StatementOfPayment } from './StatementOfPayment';
import { useCardWallet } from './useCardWallet';

/** The page where the customer types the amount to pay. It may be more than the debt. */
export function PaymentCreditCardAmountToPayScreen({
  navigation,
  route,
}: CreditCardScreenProps<'PaymentCreditCardAmountToPayScreen'>) {
  const { paymentType, methodToPay, advancePayment = false } = route.params;
  const [amount, setAmount] = useState(0);
  const { card, amounts, balances } = useCardWallet();
  const debt = { amountPesos: amounts.pesos, amountDollars: amounts.dollars };
  useOwnCards({ mayLackParts: true }); // updates the debt after an order
  const isInDollars = paymentType === 'USD';
  const symbol = isInDollars ? CurrencySymbol.USD : CurrencySymbol.ARS;
  const balance = isInDollars ? balances.dollars : balances.pesos;
  const isTooMuch = balance !== undefined && amount > 0 && !covers(balance, amount);

  function goOn() {
    Keyboard.dismiss();
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_MONTO_CUENTA);
    navigation.navigate('PaymentCreditCardPayScreen', {
      paymentType,
      ...debt,
      amount,
      methodToPay: methodToPay ?? 'ALL_IN_ARS',
      advancePayment,
    });
  }

  return (
    <FieldPage
      foot={
        <MyButton
          label={getText('continue')}
          disabled={!covers(balance, amount)}
          onPressButton={goOn}
          testID="PaymentCreditCardAmountToPayScreen.buttonContinue"
        />
      }
      testID="PaymentCreditCardAmountToPayScreen"
    >
      <StatementOfPayment {...route.params} {...debt} creditCards={card ? [card] : []} />
      <Heading
        align="center"
        text={getText(advancePayment ? 'paymentCreditCard.gonnaAdvancePay' : 'paymentCreditCard.gonnaPay')}
        style={styles.title}
      />
      <MoneyInput
        focus
        withBorder
        roundNumber={false}
        currency={symbol}
        value={amount}
        isValid={isTooMuch}
        onChange={({ value }) => setAmount(Number.isNaN(value) ? 0 : value)}
        testID="PaymentCreditCardAmountToPayScreen.inputAmount"
      />
      <SecondLine
        align="center"
        text={getText(isInDollars ? 'paymentCreditCard.fromCD' : 'paymentCreditCard.fromCA')}
        style={styles.source}
      />
      <Chip text={`${getText('transfers.balance')}: ${Formatter.currencyWithSpace(balance, symbol)}`} />
      <AmountProblem text={isTooMuch ? getText('coinTransactions.error.insufficientFounds') : undefined} />
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, marginBottom: 8 },
  source: { marginVertical: 8 },
});
