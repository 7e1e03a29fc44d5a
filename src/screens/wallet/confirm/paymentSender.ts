import { carefulSender, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import { isPaymentVoid } from '@/services/isPaymentVoid';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentRequest, ModoPaymentResult } from '@/services/ModoService.types';

import { rememberCode } from '../lastPaidCode';
import { followPayment } from './followPayment';

/** The payment, or why it was refused; `undefined` if nobody knows whether the shop was paid. */
export type PaymentEnd = Awaited<ReturnType<typeof followPayment>>;

/** Returns the function that pays a shop once. */
export function paymentSender(merchant: string, accessToken: string) {
  /** `carefulSender` drops an answer without an id, but even that one tells that the payment is under way. */
  let answer: ModoPaymentResult | undefined;
  const send = carefulSender({
    kind: 'wallet',
    prepare: ({ qr }) => rememberCode(qr),
    async send(request: ModoPaymentRequest) {
      answer = await ModoService.createPayment(request);
      return answer;
    },
    // Only a payment that is decided at once may lack an id: without one it can't be followed.
    idIn: (payment) => payment.bank_payment_id || (isPaymentUnderWay(payment) ? undefined : payment.status),
    list: async () => (await ModoService.getMovements()).tickets,
    idOf: ({ bank_payment_id }) => bank_payment_id,
    isSame: (payment) => payment.merchant_name === merchant && !isPaymentVoid(payment),
    tell: ({ id = '' }) => followPayment({ id, answer }, accessToken),
    isPending: (payment) => !payment || isPaymentUnderWay(payment),
  });
  async function pay(request: ModoPaymentRequest): Promise<PaymentEnd> {
    try {
      return await send(request);
    } catch (error) {
      if (ServiceError.from(error).code !== LOST_ANSWER) throw error;
      return undefined;
    }
  }
  return Object.assign(pay, { isWanted: send.isWanted });
}
