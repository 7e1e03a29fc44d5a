import { LOST_ANSWER } from './carefulSender';
import { ensureConnected } from './ensureConnected';
import { ServiceError } from './http/ServiceError';

type Errand<Order> = {
  send: (order: Order) => Promise<unknown>;
  /** The bank refuses what it has taken before. */
  isRepeated: (refusal: ServiceError) => boolean;
};

/**
 * For orders that the bank takes once and lists only later. After a lost answer nobody knows whether it has arrived;
 * when the bank then refuses a second one as repeated, it has.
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
