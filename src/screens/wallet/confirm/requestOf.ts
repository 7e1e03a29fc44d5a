import type { ModoPaymentRequest } from '@/services/ModoService.types';

import type { ModoPaymentData } from '../ModoPaymentData';

type Credentials = { accessToken: string; cvv: string | undefined; cbu: string | undefined };

/** Returns the payment request for the wallet. The amount is left out if the QR code already fixes it. */
export function requestOf(
  { paymentDetails, qr, method, plan }: ModoPaymentData,
  { accessToken, cvv, cbu }: Credentials,
): ModoPaymentRequest {
  const { status, total_amount } = paymentDetails;
  const { id, card } = method;
  return {
    qr,
    accessToken,
    payment_method: card
      ? { id, type: 'CARD', ...(cvv && { cvv }) }
      : { id, type: 'ACCOUNT', ...(cbu && { cbu }) },
    ...(status === 'OPEN' && total_amount !== undefined && { total_amount }),
    ...(plan && plan.installments.real_quantity > 1 && { installment: plan.installments }),
  };
}
