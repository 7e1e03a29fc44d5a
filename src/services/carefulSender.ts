import { getText } from '@/i18n/getText';
import { ask } from '@/utils/ask';
import { orderEnded } from '@/utils/bankNews';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { ensureConnected } from './ensureConnected';
import { ServiceError } from './http/ServiceError';
import {
  ARRIVAL_MS,
  type Found,
  lastOrder,
  noteEnd,
  noteSent,
  orderKey,
  ordersLike,
  PATIENCE_MS,
  type SentOrder,
} from './sentOrders';

/** The pauses between looks for an order whose answer got lost, while the customer waits. */
export const LOOKS_MS = [1000, 2000, 3000, 4000];

/** Our own code for an order of which nobody can tell yet whether the bank has taken it. */
export const LOST_ANSWER = 'LOST_ANSWER';
/** Our own code for an order that the customer doesn't want after all. */
export const CALLED_OFF = 'CALLED_OFF';
const lostAnswer = () => new ServiceError(undefined, LOST_ANSWER);

/** Timeout of each look: the customer is waiting, and a call that hangs would take two minutes. */
const LOOK_MS = 8000;
export const inTime = <Seen>(look: Promise<Seen>): Promise<Seen> =>
  Promise.race([
    look,
    timeout(LOOK_MS).then(() => {
      throw lostAnswer();
    }),
  ]);

type Errand<Order, Known, Answer, Told> = {
  /** The kind of order, in a word. While one is unanswered, the customer is asked before the next of its kind. */
  kind: string;
  /** For how long the customer is asked about an unanswered order. Default: ten minutes. */
  doubtMs?: number | undefined;
  /** Done before each try. When it fails, nothing is sent. */
  prepare?: (order: Order) => Promise<unknown>;
  send: (order: Order) => Promise<Answer>;
  /** Reads the name that the order has in the bank's list from the answer, if the bank sends it. */
  nameIn?: (answer: Answer) => string | undefined;
  /** The bank's list of recent orders. */
  list: () => Promise<readonly Known[]>;
  nameOf: (known: Known) => string;
  isSame: (known: Known, order: Order) => boolean;
  /** Turns the order's name into the result for the caller. Default: the name itself. */
  tell?: (name: string | undefined) => Told;
};

/** Looks for an order once after each pause, until it is found. Returns the last result. */
async function lookFor({ find }: SentOrder, pauses: readonly number[]): Promise<Found> {
  let found: Found;
  for (const [index, pause] of pauses.entries()) {
    await timeout(pause);
    found = await inTime(find()).catch(() => {
      if (index === pauses.length - 1) throw lostAnswer();
      return undefined;
    });
    if (found) break;
  }
  return found;
}

/** Whether the order has arrived, for a customer who presses again. Looks until it can't arrive any more. */
async function hasArrived(order: SentOrder): Promise<boolean> {
  if (order.name) return true;
  const half = Math.ceil((order.at + ARRIVAL_MS - Date.now()) / 2) + 1;
  const found = await lookFor(order, half > 1 ? [0, half, half] : [0]);
  if (found === false) noteEnd(order, { isTaken: false });
  return Boolean(found);
}

/**
 * Sends the order of one confirmation, once. If the answer gets lost, looks for the order in the bank's list. Call
 * `isWanted` before the second factor: it asks customers who may be repeating an order whether they want to.
 */
export function carefulSender<Order, Known, Answer = unknown, Told = string | undefined>({
  kind,
  doubtMs,
  prepare = async () => undefined,
  send,
  nameIn,
  list,
  nameOf,
  isSame,
  tell = (name) => name as Told,
}: Errand<Order, Known, Answer, Told>) {
  const madeAt = Date.now();
  let before: Set<string> | undefined;
  let sent: SentOrder | undefined;
  /** The unanswered order about which the customer was asked and wants another one anyway: no need to ask twice. */
  let agreed: SentOrder | undefined;
  const listed = list().then((known) => {
    // A list that comes after the order was sent may hold it already, and tells nothing.
    if (!sent) before = new Set(known.map(nameOf));
  }, noop);

  function noteOf(order: Order): SentOrder {
    const isLike = (known: Known) => isSame(known, order);
    const note: SentOrder = { key: orderKey(kind), at: 0, isSame: isLike, find };
    return note;

    async function find(): Promise<Found> {
      // Orders that ended before this confirmation was made are in `before`, if the bank has taken them.
      const others = ordersLike(note.key).filter(
        (other) => other !== note && (other.endedAt ?? other.at + ARRIVAL_MS) > madeAt,
      );
      const theirs = new Set(others.map(({ name }) => name));
      const found = (await list()).filter(
        (each) => isLike(each) && !before?.has(nameOf(each)) && !theirs.has(nameOf(each)),
      );
      if (found.length === 0) return false;
      // An entry that could be another order as well proves nothing of this one.
      const rivals = others.filter((other) => !other.name && found.some(other.isSame as typeof isLike));
      if (!before || found.length <= rivals.length) return undefined;
      note.name = found[0] && nameOf(found[0]);
      return note.name;
    }
  }

  function end(order: SentOrder, name: string | undefined): Told {
    order.name = name;
    noteEnd(order, { isTaken: true });
    sent = undefined;
    return tell(name);
  }

  async function isWanted(): Promise<boolean> {
    if (sent && (await hasArrived(sent))) return true; // it has arrived: `sendOnce` won't send it again
    sent = undefined;
    const last = await lastOrder(kind, doubtMs);
    if (last && last.order !== agreed) {
      orderEnded({ isUnsure: last.state === 'unsure' }); // refreshes the pages, which may show the order
      const [title, yes] = [getText('lostAnswer.another'), getText('lostAnswer.goOn')];
      if (!(await ask({ title, text: getText(`lostAnswer.${last.state}`), yes }))) return false;
      agreed = last.order;
    }
    return true;
  }

  async function sendOnce(order: Order): Promise<Told> {
    if (!(await isWanted())) throw new ServiceError(undefined, CALLED_OFF);
    if (sent) return end(sent, sent.name);
    await prepare(order);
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
        await noteSent(own); // from now on it may take as long again to arrive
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
