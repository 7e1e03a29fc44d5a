import type { ModoPaymentRequest } from '@/services/ModoService.types';

import type { ModoPaymentData } from '../ModoPaymentData';

type Credentials = { accessToken: string; cvv: string | undefined; cbu: string | undefined };

/** What the wallet is asked to pay. It knows the amount of a closed code itself. */
export function requestOf(
  { paymentDetails, qr, method, plan }: ModoPaymentData,
  { accessToken, cvv, cbu }: Credentials,
): ModoPaymentRequest {
  const { status, total_amount, installmentFinancing = [] } = paymentDetails;
  const { id, card } = method;
  return {
    qr,
    accessToken,
    payment_method: card
      ? { id, type: 'CARD', ...(cvv && { cvv }) }
      : { id, type: 'ACCOUNT', ...(cbu && { cbu }) },
    ...(status === 'OPEN' && total_amount !== undefined && { total_amount }),
    // A plan of our own making means: all at once.
    ...(plan && installmentFinancing.includes(plan) && { installment: plan.installments }),
  };
}
