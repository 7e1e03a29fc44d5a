import { LOST_ANSWER } from './carefulSender';
import { ensureConnected } from './ensureConnected';
import { ServiceError } from './http/ServiceError';

type Errand<Order> = {
  send: (order: Order) => Promise<unknown>;
  /** Whether the bank refused the order as a duplicate. */
  isRepeated: (refusal: ServiceError) => boolean;
};

/**
 * Sends orders that the bank takes only once and lists only later. After a lost answer the customer can try again: if
 * the bank refuses a duplicate, the first one has arrived.
 */
export function singleSender<Order>({ send, isRepeated }: Errand<Order>) {
  let isUnsure = false;
  return async function sendOnce(order: Order): Promise<void> {
    await ensureConnected();
    try {
      await send(order);
    } catch (error) {
      const failure = ServiceError.from(error);
      if (isUnsure && isRepeated(failure)) return;
      isUnsure ||= failure.isUnclear;
      throw isUnsure ? new ServiceError(undefined, LOST_ANSWER) : failure;
    }
  };
}
