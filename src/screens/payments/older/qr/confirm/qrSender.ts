import { carefulSender } from '@/services/carefulSender';
import { DebinQRService } from '@/services/DebinQRService';
import type { QRPaymentAnswer } from '@/services/DebinQRService.types';
import { lastMovements } from '@/services/lastMovements';

import type { QRPayment } from '../QRStackParams';

/**
 * Pays one order once, and gives the payment's id: none when only the account tells that it was made, for the bank has no
 * list of these payments.
 */
export function qrSender({ paymentOrder, qr, arsAccount }: QRPayment) {
  let id: QRPaymentAnswer['id'] | undefined;
  return carefulSender({
    kind: 'qr',
    async send() {
      ({ id } = await DebinQRService.createPayment(paymentOrder, qr, arsAccount));
      return String(id);
    },
    nameIn: (name) => name,
    list: () => lastMovements(arsAccount),
    nameOf: ({ transactionNum }) => transactionNum,
    isSame: ({ amount }) => Number(amount) === -(paymentOrder.order.totalAmount ?? 0),
    tell: () => id,
  });
}
