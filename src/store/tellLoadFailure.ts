import type { Asking } from '@/utils/useTimelyAsk';

import { isOrdering } from './ordersOnTheWay';
import { showGenericError } from './showGenericError';

/**
 * Says that the page's data couldn't be loaded. Not while an order is on its way, nor when the page reloads after one:
 * customers would read that the order has failed.
 */
export function tellLoadFailure(_: unknown, { isFirst }: Asking): void {
  if (isFirst && !isOrdering()) showGenericError();
}
