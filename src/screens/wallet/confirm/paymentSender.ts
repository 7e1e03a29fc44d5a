import { carefulSender, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentRequest, ModoPaymentResult } from '@/services/ModoService.types';

import { rememberCode } from '../lastPaidCode';
import { followPayment } from './followPayment';

/** Returns the function that pays a shop once. It resolves to `undefined` if nobody knows whether it has paid. */
export function paymentSender(merchant: string, accessToken: string) {
  let answer: ModoPaymentResult | undefined;
  const send = carefulSender({
    kind: 'wallet',
    prepare: ({ qr }) => rememberCode(qr),
    async send(request: ModoPaymentRequest) {
      answer = await ModoService.createPayment(request);
      return answer;
    },
    // A payment that is refused at once may have no id.
    idIn: ({ bank_payment_id, status }) => bank_payment_id || status,
    list: async () => (await ModoService.getMovements()).tickets ?? [],
    idOf: ({ bank_payment_id }) => bank_payment_id,
    isSame: ({ merchant_name }) => merchant_name === merchant,
    tell: (id = '') => followPayment({ id, answer }, accessToken),
    isPending: (payment) => !payment || isPaymentUnderWay(payment),
  });
  async function pay(request: ModoPaymentRequest): Promise<ModoPaymentResult | undefined> {
    try {
      return await send(request);
    } catch (error) {
      if (ServiceError.from(error).code !== LOST_ANSWER) throw error;
      return undefined;
    }
  }
  return Object.assign(pay, { isWanted: send.isWanted });
}
