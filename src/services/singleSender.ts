import { getNetworkState } from '@/platform/network';
import SessionStore from '@/store/SessionStore';

import { LOST_ANSWER } from './carefulSender';
import { ServiceError } from './http/ServiceError';

type Errand<Order> = {
  /** What the customer wants, in words that are the same on another page. */
  about: string;
  send: (order: Order) => Promise<unknown>;
  /** The bank refuses what it has taken before. */
  isRepeated: (refusal: ServiceError) => boolean;
};

/** What nobody knows the fate of, by session. */
const unsure = new Set<string>();

/**
 * For orders that the bank takes once and lists only later. After a lost answer nobody knows whether it has arrived;
 * when the bank then refuses a second one as repeated, from
 * whichever page, it has.
 */
export function singleSender<Order>({ about, send, isRepeated }: Errand<Order>) {
  const name = `${SessionStore.user.token} ${about}`;
  return async function sendOnce(order: Order): Promise<void> {
    const { isConnected } = await getNetworkState();
    if (!isConnected) throw new ServiceError(0);
    try {
      await send(order);
      unsure.delete(name);
    } catch (error) {
      const failure = ServiceError.from(error);
      if (unsure.has(name) && isRepeated(failure)) return;
      if (failure.isUnclear) unsure.add(name);
      throw unsure.has(name) ? new ServiceError(undefined, LOST_ANSWER) : failure;
    }
  };
}
