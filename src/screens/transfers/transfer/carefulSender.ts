import { EnumCreateTransferErrors } from '@/constants/EnumCreateTransferErrors';
import { getNetworkState } from '@/platform/network';
import { ServiceError } from '@/services/http/ServiceError';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { LOST_ANSWER } from './showTransferError';

type Errand<Order, Known> = {
  /** Sends the order and gives the name that the bank's list has for it, if the answer tells. */
  send: (order: Order) => Promise<string | undefined>;
  /** What the bank has taken lately. */
  list: () => Promise<readonly Known[]>;
  nameOf: (known: Known) => string;
  isSame: (known: Known, order: Order) => boolean;
};

/** Without a clear refusal the bank may have taken the order, and only its answer got lost. */
const isUnclear = ({ status = 0, code }: ServiceError) =>
  (status === 0 || status >= 500) && !Object.hasOwn(EnumCreateTransferErrors, code);

/**
 * Sends the order of one confirmation and gives its name. Whoever confirms again after a lost answer doesn't pay
 * twice: the bank's list tells first whether the order has arrived.
 */
export function carefulSender<Order, Known>({ send, list, nameOf, isSame }: Errand<Order, Known>) {
  let knownBefore: ReadonlySet<string> | undefined;
  let hasSent = false;
  let isUnsure = false;
  list().then((known) => {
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
    const { isConnected } = await getNetworkState();
    if (!isConnected) throw new ServiceError(0);
    hasSent = true;
    try {
      return await send(order);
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
