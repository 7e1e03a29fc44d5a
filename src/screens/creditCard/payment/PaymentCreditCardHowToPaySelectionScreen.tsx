import { getText } from '@/i18n/getText';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { openPayment } from './openPayment';
import { PayOptionsPage } from './PayOptionsPage';
import { optionsFor, type PayOption } from './payOptions';
import { StatementPaymentBox } from './StatementPaymentBox';
import { useCardWallet } from './useCardWallet';

/** The page where the customer chooses how to pay the part of the debt that `paymentType` names. */
export function PaymentCreditCardHowToPaySelectionScreen({
  navigation,
  route,
}: CreditCardScreenProps<'PaymentCreditCardHowToPaySelectionScreen'>) {
  const { paymentType, advancePayment = false } = route.params;
  const { card, amounts, balances } = useCardWallet();

  function choose({ methodToPay }: PayOption) {
    if (!methodToPay) return;
    openPayment(navigation, {
      paymentType,
      amountPesos: amounts.pesos,
      amountDollars: amounts.dollars,
      methodToPay,
      ...(paymentType === 'PESOS' && { advancePayment }),
    });
  }

  return (
    <PayOptionsPage
      title={getText(
        advancePayment
          ? 'paymentCreditCard.doYouWantToAdvancePayment'
          : 'paymentCreditCard.howDoYouWantToPay',
      )}
      options={optionsFor(paymentType, { amounts, balances }, advancePayment)}
      onChoose={choose}
      testID="PaymentCreditCardHowToPaySelectionScreen"
    >
      {advancePayment ? (
        <StatementPaymentBox
          hideAmounts
          creditCards={card ? [card] : []}
          textDescription={getText('paymentCreditCard.textAdvancePaymentBoxInfo')}
        />
      ) : null}
    </PayOptionsPage>
  );
}
