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

/** The customer waits for each look, and a call that hangs does so for two minutes. */
const LOOK_MS = 8000;
export const inTime = <Seen>(look: Promise<Seen>): Promise<Seen> =>
  Promise.race([
    look,
    timeout(LOOK_MS).then(() => {
      throw lostAnswer();
    }),
  ]);

type Errand<Order, Known, Answer, Told> = {
  /** What it is, in a word: the customer is asked before another one while the last has had no answer. */
  kind: string;
  /** For how long they are; ten minutes when absent. */
  doubtMs?: number | undefined;
  /** Done before each try. When it fails, nothing is sent. */
  prepare?: (order: Order) => Promise<unknown>;
  send: (order: Order) => Promise<Answer>;
  /** The name that the bank's list has for the order, when the bank answers with it. */
  nameIn?: (answer: Answer) => string | undefined;
  /** What the bank has taken lately. */
  list: () => Promise<readonly Known[]>;
  nameOf: (known: Known) => string;
  isSame: (known: Known, order: Order) => boolean;
  /** What the caller wants to know of it; its name, unless something else is given. */
  tell?: (name: string | undefined) => Told;
};

/** Looks once after each pause, until the order is found, and tells what the last look told. */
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

/** For who presses again after a lost answer. Looks at once, and until the order can't arrive any more. */
async function hasArrived(order: SentOrder): Promise<boolean> {
  if (order.name) return true;
  const half = Math.ceil((order.at + ARRIVAL_MS - Date.now()) / 2) + 1;
  const found = await lookFor(order, half > 1 ? [0, half, half] : [0]);
  if (found === false) noteEnd(order, { isTaken: false });
  return Boolean(found);
}

/**
 * Sends the order of one confirmation, once. After a lost answer the bank's list tells whether it has arrived. `isWanted`
 * is for the button before the second factor: who may be ordering the same again is asked, and types no code for nothing.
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
  /** The unanswered order beside which the customer wants another one: nobody is asked twice about it. */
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
      // What ended before this confirmation was made stands in `before`, or nowhere.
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
    if (sent && (await hasArrived(sent))) return true; // and done, as `sendOnce` tells
    sent = undefined;
    const last = await lastOrder(kind, doubtMs);
    if (last && last.order !== agreed) {
      orderEnded({ isUnsure: last.state === 'unsure' }); // the pages look what has become of it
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
