import { carefulSender } from '@/services/carefulSender';
import { DebinQRService } from '@/services/DebinQRService';
import { lastMovements } from '@/services/lastMovements';

import type { QRPayment } from '../QRStackParams';
import { followPayment, type QROutcome } from './followPayment';

/**
 * Returns a function that pays one order, once, and follows the payment until the shop's side has decided. If the
 * answer got lost, the account's movements only prove the payment: without an id, its outcome stays pending.
 */
export const qrSender = (
  { paymentOrder, qr, arsAccount }: QRPayment,
  onPending: (checksLeft: number) => void,
) =>
  carefulSender({
    kind: 'qr',
    send: () => DebinQRService.createPayment(paymentOrder, qr, arsAccount),
    idIn: ({ id }) => (id ? String(id) : undefined),
    list: () => lastMovements(arsAccount),
    idOf: ({ transactionNum }) => transactionNum,
    isSame: ({ amount }) => Number(amount) === -(paymentOrder.order.totalAmount ?? 0),
    tell: async ({ answer }): Promise<QROutcome> =>
      answer ? followPayment(answer.id, onPending) : 'pending',
    isPending: (outcome) => outcome === 'pending',
  });
