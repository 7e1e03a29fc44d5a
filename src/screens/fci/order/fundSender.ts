import { carefulSender } from '@/services/carefulSender';
import { FciService } from '@/services/FciService';
import type { FciOrderRequest } from '@/services/FciService.types';

import type { FundOrder } from '../gates/checkOrder';
import { orderKinds } from './orderKinds';

/** Returns the function that sends one order, once. If the answer gets lost, it looks in the bank's list of orders. */
export function fundSender(order: FundOrder) {
  const { send, type } = orderKinds[order];
  return carefulSender({
    kind: type,
    send,
    list: () => FciService.getOperations(),
    idOf: ({ id, operation }) => String(id || operation.created), // some orders come without an id
    isSame: (known, { fciSpecie, amount }: FciOrderRequest) =>
      known.type === type && known.fciSpecie === fciSpecie && known.amount === amount,
  });
}
