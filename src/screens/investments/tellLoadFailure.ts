import { isOrdering } from '@/store/ordersOnTheWay';
import { showGenericError } from '@/store/showGenericError';

/**
 * Says that the page's data couldn't be loaded. Not while an order is on its way, after which the page reloads:
 * customers would read that the order has failed.
 */
export function tellLoadFailure(): void {
  if (!isOrdering()) showGenericError();
}
