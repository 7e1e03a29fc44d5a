import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ModalFooterContainer, MyButton } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { resetTo } from '@/navigation/resetTo';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showErrorSheet } from '@/store/showErrorSheet';

import type {
  CardPaymentDoneParams,
  CardPaymentParams,
  CreditCardNavigation,
} from '../CreditCardStackParams';
import { type CardOrder, HalfLost } from './cardPayer';
import { type Debit, debitsOf, errorOf } from './debitsOf';
import { statementPayer } from './statementPayer';

type Props = {
  payment: CardPaymentParams;
  card: CreditCardModel;
  /** What is left to pay of the statement's minimum, in pesos. */
  minimum: number;
  accounts: readonly SavingAccount[];
  waitFor: (payment: Promise<void>) => Promise<void>;
};

function payOnce({ payment, card, minimum }: Props, navigation: CreditCardNavigation) {
  const debits = debitsOf(payment, minimum);
  const pay = statementPayer(card);
  const { amountPesos, amountDollars, methodToPay } = payment;

  function showResult({ status, paymentAllowed }: CreditCardModel, failed: readonly Debit['currency'][]) {
    const error = errorOf(debits, failed);
    const data = methodToPay === 'FOR_CURRENCY' ? { amountPesos, amountDollars } : {};
    const params: CardPaymentDoneParams = { status, paymentAllowed, ...(error && { error, data }) };
    resetTo(navigation, [{ name: 'PaymentCreditCardDoneScreen', params }]);
  }

  return orderOnce({
    async send(order: CardOrder) {
      const failed = await pay(order);
      if (failed.length === debits.length) throw new ServiceError(undefined);
      return failed;
    },
    onRefused(error, { card }) {
      if (error instanceof HalfLost) {
        const fates = getText(`paymentCreditCard.halfLost.${error.dollars}`);
        const subtitle = getText('paymentCreditCard.halfLost.subtitle', { fates });
        return showErrorSheet({ title: getText('lostAnswer.title'), subtitle });
      }
      const failed = debits.map(({ currency }) => currency);
      return showResult(card, failed);
    },
    onAccepted: (failed, { card }) => showResult(card, failed),
  });
}

/** The button that sends the payment. */
export function CreditCardPayAction(props: Props) {
  const { payment, card, minimum, accounts, waitFor } = props;
  const navigation = useNavigation<CreditCardNavigation>();
  const [pay] = useState(() => payOnce(props, navigation));

  function confirm() {
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_ACCION_PAGO);
    return waitFor(pay({ card, debits: debitsOf(payment, minimum), accounts }));
  }
  return (
    <ModalFooterContainer>
      <MyButton
        label={getText('confirm')}
        onPressButton={confirm}
        styles={{ marginTop: 0 }}
        testID="PaymentCreditCardPayScreen.buttonConfirm"
      />
    </ModalFooterContainer>
  );
}
