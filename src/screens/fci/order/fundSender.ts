import { carefulSender } from '@/services/carefulSender';
import { FciService } from '@/services/FciService';
import type { FciOrderRequest } from '@/services/FciService.types';
import { numbered } from '@/utils/numbered';

import type { FundOrder } from '../gates/checkOrder';
import { orderKinds } from './orderKinds';

/** Returns the function that sends one order, once. If the answer gets lost, it looks in the bank's list of orders. */
export function fundSender(order: FundOrder) {
  const { send, type } = orderKinds[order];
  return carefulSender({
    kind: type,
    send,
    // Orders may come without an `id`, and with a date but no time, so equal ones are numbered. Failed ones have numbers of
    // their own: otherwise, a new order that fails would take the number of an older one, which would then look new.
    list: async () =>
      numbered(
        await FciService.getOperations(),
        ({ operation, fciSpecie, amount, ...each }) =>
          `${operation.created} ${each.type} ${fciSpecie} ${amount} ${operation.status === 'FAILED'}`,
      ),
    idOf: ({ name }) => name,
    isSame: (known, { fciSpecie, amount }: FciOrderRequest) =>
      known.type === type &&
      known.fciSpecie === fciSpecie &&
      known.amount === amount &&
      known.operation.status !== 'FAILED',
  });
}
