import type { EnumCreditCardMethodToPay } from '@/constants/EnumCards';

import type { CardPaymentParams, CreditCardNavigation } from '../CreditCardStackParams';

/** Here the customer says how much. */
const FREE: readonly EnumCreditCardMethodToPay[] = ['ALL_IN_ARS', 'OTHER_PAY_ARS', 'OTHER_PAY_USD'];

/** From a chosen way to pay to its amount or, where that is known, to its confirmation. */
export const openPayment = (
  { navigate }: Pick<CreditCardNavigation, 'navigate'>,
  payment: CardPaymentParams & { methodToPay: EnumCreditCardMethodToPay },
) =>
  navigate(
    FREE.includes(payment.methodToPay) ? 'PaymentCreditCardAmountToPayScreen' : 'PaymentCreditCardPayScreen',
    payment,
  );
