import { getNetworkState } from '@/platform/network';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { ServiceError } from './http/ServiceError';

/** So long an order waits for the list from before it, which tells it from an equal older one. */
const PATIENCE_MS = 3000;

/** Our own code for an order of which nobody can tell yet whether the bank has taken it. */
export const LOST_ANSWER = 'LOST_ANSWER';

type Errand<Order, Known, Answer> = {
  send: (order: Order) => Promise<Answer>;
  /** The name that the bank's list has for the order, when the bank answers with it. */
  nameIn?: (answer: Answer) => string | undefined;
  /** What the bank has taken lately. */
  list: () => Promise<readonly Known[]>;
  nameOf: (known: Known) => string;
  isSame: (known: Known, order: Order) => boolean;
  /** The codes by which the bank says that it has not taken an order. */
  refusals: readonly string[];
};

/**
 * Sends the order of one confirmation and gives its name. Whoever confirms again after a lost answer doesn't pay
 * twice: the bank's list tells first whether the order has arrived.
 */
export function carefulSender<Order, Known, Answer = unknown>({
  send,
  nameIn,
  list,
  nameOf,
  isSame,
  refusals,
}: Errand<Order, Known, Answer>) {
  /** Without a clear refusal the bank may have taken the order, and only its answer got lost. */
  const isUnclear = ({ status = 0, code }: ServiceError) =>
    (status === 0 || status >= 500) && !refusals.includes(String(code));

  let knownBefore: ReadonlySet<string> | undefined;
  let hasSent = false;
  let isUnsure = false;
  const listed = list().then((known) => {
    // A list that comes after the order was sent may hold it already, and tells nothing.
    if (!hasSent) knownBefore = new Set(known.map(nameOf));
  }, noop);

  async function findSent(order: Order): Promise<string | undefined> {
    const known = knownBefore && (await list().catch(noop));
    if (!known) throw new ServiceError(undefined, LOST_ANSWER);
    const sent = known.find((each) => !knownBefore?.has(nameOf(each)) && isSame(each, order));
    return sent && nameOf(sent);
  }

  return async function sendOnce(order: Order): Promise<string | undefined> {
    const sent = isUnsure && (await findSent(order));
    if (sent) return sent;
    await Promise.race([listed, timeout(PATIENCE_MS)]);
    const { isConnected } = await getNetworkState();
    if (!isConnected) throw new ServiceError(0);
    hasSent = true;
    try {
      const answer = await send(order);
      const name = nameIn?.(answer);
      if (nameIn && !name) throw new ServiceError(undefined); // whoever answered, it was not the bank
      return name;
    } catch (error) {
      if (!isUnclear(ServiceError.from(error))) throw error;
      isUnsure = true;
      await timeout(1000); // the bank may still be at work on it
      const name = await findSent(order);
      if (name) return name;
      throw error;
    }
  };
}
