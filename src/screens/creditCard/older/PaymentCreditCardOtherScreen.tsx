import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  AccountSelector,
  BodyText,
  FieldPage,
  MoneyInput,
  MyButton,
  StepIndicator,
  Title,
} from '@/components';
import { symbolOf } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { exceeds } from '@/utils/exceeds';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { cardPaymentConfirmation } from './cardPaymentConfirmation';
import { usePayingAccounts } from './usePayingAccounts';

/** The second step of the older way to pay: the account and the amount. */
export default function PaymentCreditCardOtherScreen({
  navigation,
  route,
}: CreditCardScreenProps<'PaymentCreditCardOtherScreen'>) {
  const { card, value, currencyCode } = route.params;
  const { accounts, loading, account, choose } = usePayingAccounts(
    currencyCode ? [currencyCode] : ['ARS', 'USD'],
  );
  const [amount, setAmount] = useState(value);
  const balance = account?.countableBalance ?? 0;

  function goOn() {
    if (!account) return;
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_MONTO_CUENTA);
    navigation.navigate('ConfirmScreen', {
      title: getText('confirmTitle'),
      dataScreen: cardPaymentConfirmation({ card, account, amount }, navigation),
    });
  }

  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('paymentCreditCard.pay')}
          disabled={amount <= 0 || exceeds(amount, balance)}
          onPressButton={goOn}
          testID="PaymentCreditCardOtherScreen.buttonPay"
        />
      }
      testID="PaymentCreditCardOtherScreen"
    >
      <View style={styles.page}>
        <StepIndicator steps={2} currentStep={1} />
        <Title text={getText('paymentCreditCard.selectAccount')} />
        <AccountSelector showTitle={false} accounts={accounts} onSelectAccount={choose} />
        <BodyText text={getText('paymentCreditCard.selectAmount')} />
        {account ? (
          <MoneyInput
            key={account.number}
            focus
            withBorder
            roundNumber={false}
            currency={symbolOf(account.currency)}
            initialValue={value}
            limit={balance}
            value={amount}
            onChange={(change) => setAmount(Number.isNaN(change.value) ? 0 : change.value)}
            testID="PaymentCreditCardOtherScreen.inputAmount"
          />
        ) : null}
      </View>
    </FieldPage>
  );
}

const styles = StyleSheet.create({ page: { alignSelf: 'stretch', gap: 16 } });
