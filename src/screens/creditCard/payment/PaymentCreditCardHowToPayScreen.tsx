import { getText } from '@/i18n/getText';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { openPayment } from './openPayment';
import { PayOptionsPage } from './PayOptionsPage';
import { firstOptions, type PayOption } from './payOptions';
import { StatementPaymentBox } from './StatementPaymentBox';
import { StatementTotalsBox } from './StatementTotalsBox';
import { useCardWallet } from './useCardWallet';

/** The first page of a card payment: the customer chooses what to pay. */
export function PaymentCreditCardHowToPayScreen({
  navigation,
}: CreditCardScreenProps<'PaymentCreditCardHowToPayScreen'>) {
  const { card, amounts, balances } = useCardWallet();
  const { pesos: amountPesos, dollars: amountDollars } = amounts;

  // Dollars that are already paid count, too: the page must not say that all purchases were in pesos.
  const { totalToPayUsd, totalPaidUsd } = card?.detail ?? {};
  const hasDollars = Boolean(totalToPayUsd?.value || totalPaidUsd?.value);

  function choose({ paymentType, methodToPay }: PayOption) {
    if (paymentType) navigation.navigate('PaymentCreditCardHowToPaySelectionScreen', { paymentType });
    else openPayment(navigation, { paymentType: 'PESOS', amountPesos, amountDollars, methodToPay });
  }

  return (
    <PayOptionsPage
      isFirst
      title={getText('paymentCreditCard.howDoYouWantToPay')}
      options={firstOptions({ amounts, balances })}
      onChoose={choose}
      testID="PaymentCreditCardHowToPayScreen"
    >
      {amountDollars.value === 0 ? (
        <StatementPaymentBox
          hideOnlyArs={hasDollars}
          amountPesos={amountPesos}
          creditCards={card ? [card] : []}
        />
      ) : (
        <StatementTotalsBox amountPesos={amountPesos} amountDollars={amountDollars} />
      )}
    </PayOptionsPage>
  );
}
