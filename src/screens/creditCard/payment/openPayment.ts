import type { EnumCreditCardMethodToPay } from '@/constants/EnumCards';

import type { CardPaymentParams, CreditCardNavigation } from '../CreditCardStackParams';

/** The ways to pay for which the customer types the amount. */
const FREE: readonly EnumCreditCardMethodToPay[] = ['ALL_IN_ARS', 'OTHER_PAY_ARS', 'OTHER_PAY_USD'];

/** Opens the next page after a way to pay was chosen: the amount or, if that is fixed, the confirmation. */
export const openPayment = (
  { navigate }: Pick<CreditCardNavigation, 'navigate'>,
  payment: CardPaymentParams & { methodToPay: EnumCreditCardMethodToPay },
) =>
  navigate(
    FREE.includes(payment.methodToPay) ? 'PaymentCreditCardAmountToPayScreen' : 'PaymentCreditCardPayScreen',
    payment,
  );
