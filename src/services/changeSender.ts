import { LOST_ANSWER } from './carefulSender';
import { ensureConnected } from './ensureConnected';
import { ServiceError } from './http/ServiceError';
import { lookFor, lookOnce } from './lookFor';

type Change<Order> = {
  send: (order: Order) => Promise<unknown>;
  /** Whether the bank's data shows the change by now. */
  isDone: (order: Order) => Promise<boolean>;
};

/**
 * Sends what the customer saves, changes or deletes, and could repeat without harm. If the answer gets lost, the bank's
 * data tells whether the change was made.
 */
export function changeSender<Order>({ send, isDone }: Change<Order>) {
  let isUnsure = false;
  return async function change(order: Order): Promise<void> {
    await ensureConnected();
    try {
      await send(order);
    } catch (error) {
      const failure = ServiceError.from(error);
      isUnsure ||= failure.isUnclear;
      const look = failure.isUnclear ? lookFor : lookOnce; // a bank that has refused isn't still at work
      if (isUnsure && (await look(() => isDone(order)))) return;
      throw failure.isUnclear ? new ServiceError(undefined, LOST_ANSWER) : failure;
    }
  };
}
