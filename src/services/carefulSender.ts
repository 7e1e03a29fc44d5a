import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { ensureConnected } from './ensureConnected';
import { ServiceError } from './http/ServiceError';
import { ARRIVAL_MS, isOneMore, noteEnd, noteSent, orderKey, othersLike, type SentOrder } from './sentOrders';

/** So long an order waits for the list from before it, which tells it from an equal older one. */
const PATIENCE_MS = 3000;
/** The pauses between looks for an order whose answer got lost, while the customer waits. */
export const LOOKS_MS = [1000, 2000, 3000, 4000];

/** Our own code for an order of which nobody can tell yet whether the bank has taken it. */
export const LOST_ANSWER = 'LOST_ANSWER';
/** Our own code for an order that the customer doesn't want after all. */
export const CALLED_OFF = 'CALLED_OFF';
const lostAnswer = () => new ServiceError(undefined, LOST_ANSWER);

type Errand<Order, Known, Answer> = {
  /** What it is, in a word: the customer is asked before another one while the last has had no answer. */
  kind: string;
  send: (order: Order) => Promise<Answer>;
  /** The name that the bank's list has for the order, when the bank answers with it. */
  nameIn?: (answer: Answer) => string | undefined;
  /** What the bank has taken lately. */
  list: () => Promise<readonly Known[]>;
  nameOf: (known: Known) => string;
  isSame: (known: Known, order: Order) => boolean;
};

/** Looks once after each pause, and tells what the last look told. */
async function lookFor({ find }: SentOrder, pauses: readonly number[]): ReturnType<SentOrder['find']> {
  let name: Awaited<ReturnType<SentOrder['find']>>;
  for (const [index, pause] of pauses.entries()) {
    await timeout(pause);
    name = await find().catch(() => {
      if (index === pauses.length - 1) throw lostAnswer();
      return undefined;
    });
    if (name) break;
  }
  return name;
}

/**
 * Sends the order of one confirmation, once, and gives its name. After a lost answer the bank's list tells whether it has
 * arrived. `isWanted` is for the button before the second factor: who may be ordering the same again is asked, and nobody
 * types a code for nothing.
 */
export function carefulSender<Order, Known, Answer = unknown>({
  kind,
  send,
  nameIn,
  list,
  nameOf,
  isSame,
}: Errand<Order, Known, Answer>) {
  const madeAt = Date.now();
  let before: Set<string> | undefined;
  let sent: SentOrder | undefined;
  let isMeant = false;
  const listed = list().then((known) => {
    // A list that comes after the order was sent may hold it already, and tells nothing.
    if (!sent) before = new Set(known.map(nameOf));
  }, noop);

  async function find(order: SentOrder, isLike: (known: Known) => boolean) {
    const others = othersLike(order).filter(({ at, endedAt = at + ARRIVAL_MS }) => endedAt > madeAt);
    const taken = new Set(others.map(({ name }) => name));
    const found = (await list()).filter(
      (each) => isLike(each) && !before?.has(nameOf(each)) && !taken.has(nameOf(each)),
    );
    if (found.length === 0) return false;
    // An entry that could be another order as well proves nothing of this one.
    const rivals = others.filter(({ name, isSame }) => !name && found.some(isSame as typeof isLike));
    if (!before || found.length <= rivals.length) return undefined;
    order.name = found[0] && nameOf(found[0]);
    return order.name;
  }

  function noteOf(order: Order): SentOrder {
    const isLike = (known: Known) => isSame(known, order);
    const note: SentOrder = {
      key: orderKey(kind),
      at: Date.now(),
      isSame: isLike,
      find: () => find(note, isLike),
    };
    return note;
  }

  function end(order: SentOrder, name: string | undefined): string | undefined {
    order.name = name;
    noteEnd(order, { isTaken: true });
    sent = undefined;
    isMeant = false;
    return name;
  }

  async function isWanted(): Promise<boolean> {
    if (sent) return true; // `sendOnce` looks for it before anything else
    isMeant ||= await isOneMore(kind);
    return isMeant;
  }

  async function sendOnce(order: Order): Promise<string | undefined> {
    if (sent) {
      const half = Math.ceil((sent.at + ARRIVAL_MS - Date.now()) / 2) + 1;
      const name = await lookFor(sent, half > 1 ? [0, half, half] : [0]);
      if (name) return end(sent, name);
      isMeant = name === false; // it never arrived; otherwise the customer has to say
      if (isMeant) noteEnd(sent, { isTaken: false });
      sent = undefined;
    }
    if (!(await isWanted())) throw new ServiceError(undefined, CALLED_OFF);
    await Promise.race([listed, timeout(PATIENCE_MS)]);
    await ensureConnected();

    const own = noteOf(order);
    sent = own;
    await noteSent(own);
    try {
      const answer = await send(order);
      const name = nameIn?.(answer);
      if (nameIn && !name) throw new ServiceError(undefined); // whoever answered, it was not the bank
      return end(own, name);
    } catch (error) {
      if (ServiceError.from(error).isUnclear) {
        const name = await lookFor(own, LOOKS_MS);
        if (name) return end(own, name);
        throw lostAnswer(); // the bank may still be at work on it
      }
      sent = undefined;
      noteEnd(own, { isTaken: false });
      throw error;
    }
  }
  return Object.assign(sendOnce, { isWanted });
}
