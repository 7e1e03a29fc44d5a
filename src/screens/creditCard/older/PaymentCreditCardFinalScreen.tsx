import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  AccountSelector,
  CreditCardRequestDetail,
  Detail,
  FieldPage,
  MyButton,
  StepIndicator,
  WarningMessage,
} from '@/components';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { showGenericError } from '@/store/showGenericError';
import { exceeds } from '@/utils/exceeds';
import { useLoading } from '@/utils/useLoading';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { showCardDone } from '../showCardDone';
import { accountPayer } from './accountPayer';
import { OperationType } from './OperationType';
import { usePayingAccounts } from './usePayingAccounts';

/** Pays a known amount with the account that the customer chooses. */
export default function PaymentCreditCardFinalScreen({
  navigation,
  route,
}: CreditCardScreenProps<'PaymentCreditCardFinalScreen'>) {
  const { card, typePay } = route.params;
  const currency = typePay.id === OperationType.TOTAL_USD ? 'USD' : 'ARS';
  const { accounts, loading, account, choose } = usePayingAccounts([currency]);
  const { loading: isPaying, waitFor } = useLoading();
  const [pay] = useState(() =>
    orderOnce({
      send: accountPayer(currency),
      onRefused: showGenericError,
      onAccepted: () => showCardDone(navigation, { subtitle: getText('paymentCreditCard.doneMsg') }),
    }),
  );
  const amount = typePay.totalToPay;
  const isTooMuch = account !== undefined && exceeds(amount, account.countableBalance);

  async function confirm() {
    if (!account) return;
    await waitFor(pay({ card, account, amount }));
  }

  return (
    <FieldPage
      loading={loading || isPaying}
      foot={
        <MyButton
          label={getText('paymentCreditCard.pay')}
          disabled={!account || isTooMuch}
          onPressButton={confirm}
        />
      }
      testID="PaymentCreditCardFinalScreen"
    >
      <View style={styles.page}>
        <StepIndicator steps={2} currentStep={1} />
        <CreditCardRequestDetail card={card} />
        <AccountSelector accounts={accounts} onSelectAccount={choose} />
        <Detail label={typePay.label} value={typePay.value} />
        <Detail label={getText('paymentCreditCard.expire', { date: '' })} value={typePay.expireDate} />
        <WarningMessage text={isTooMuch ? getText('paymentCreditCard.invalidAmount') : ''} />
      </View>
    </FieldPage>
  );
}

const styles = StyleSheet.create({ page: { alignSelf: 'stretch', gap: 16 } });
