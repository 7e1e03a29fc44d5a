import { carefulSender, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentRequest, ModoPaymentResult } from '@/services/ModoService.types';

/** A payment that the wallet has taken: its answer, or its name alone when only the list of payments tells. */
export type SentPayment = { id: string; answer: ModoPaymentResult | undefined };

/** Creates one payment, once. Gives nothing when nobody can tell whether it was created. */
export function paymentSender(merchant: string) {
  let answer: ModoPaymentResult | undefined;
  const send = carefulSender({
    kind: 'wallet',
    async send(request: ModoPaymentRequest) {
      answer = await ModoService.createPayment(request);
      return answer;
    },
    // What is refused at once may have no name.
    nameIn: ({ bank_payment_id, status }) => bank_payment_id || status,
    list: async () => (await ModoService.getMovements()).tickets ?? [],
    nameOf: ({ bank_payment_id }) => bank_payment_id,
    isSame: ({ merchant_name }) => merchant_name === merchant,
  });
  async function pay(request: ModoPaymentRequest): Promise<SentPayment | undefined> {
    try {
      return { id: (await send(request)) ?? '', answer };
    } catch (error) {
      if (ServiceError.from(error).code !== LOST_ANSWER) throw error;
      return undefined;
    }
  }
  return Object.assign(pay, { isWanted: send.isWanted });
}
