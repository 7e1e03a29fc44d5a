import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ARRIVAL_MS, bankNews } from '@/utils/bankNews';
import { noop } from '@/utils/noop';
import { briefly } from '@/utils/openCalls';
import { timeout } from '@/utils/wait';

import { askToRepeat } from './askToRepeat';
import { ensureConnected } from './ensureConnected';
import { ServiceError } from './http/ServiceError';
import { lookFor } from './lookFor';
import {
  LISTING_MS,
  noteEnd,
  noteSent,
  noteShown,
  ordersLike,
  readMarks,
  type SentOrder,
} from './orderMarks';
import { belongsToAnother, DAY_MS, lastOrder, orderKey } from './sentOrders';

/** How long an order waits for the bank's list of earlier ones, which later tells it from similar orders. */
const PATIENCE_MS = 3000;

/** Our own error code: it isn't known yet whether the bank has taken the order. */
export const LOST_ANSWER = 'LOST_ANSWER';
/** Our own error code: the customer decided not to send the order. */
export const CALLED_OFF = 'CALLED_OFF';

/** An order of this sender. Its answer proves that the bank has taken it or, if that got lost, its entry in the list. */
type OwnOrder<Known, Answer> = SentOrder & {
  find: NonNullable<SentOrder['find']>;
  answer?: Answer;
  entry?: Known;
};

type Errand<Order, Known, Answer, Told> = {
  /** The kind of order, in a word. While one is unanswered, the customer is asked before the next of its kind. */
  kind: string;
  /** For how long the customer is asked about an unanswered order. Default: a day. */
  doubtMs?: number | undefined;
  /** Called before each try. If it fails, nothing is sent. */
  prepare?: (order: Order) => Promise<unknown>;
  send: (order: Order) => Promise<Answer>;
  /** Returns the order's id from the answer, if the bank sends it there. An answer without it counts as lost. */
  idIn?: (answer: Answer) => string | undefined;
  /** The bank's list of recent orders. */
  list: () => Promise<readonly Known[]>;
  idOf: (known: Known) => string;
  /** Whether an entry of the list is this order. `undefined`: it may be, but another entry was chosen instead. */
  isSame: (known: Known, order: Order) => boolean | undefined;
  /**
   * Codes of refusals whose message doesn't deny an earlier order, such as "already paid". If the first order is
   * unanswered and its retry is refused for any other reason but a wrong code, the result stays unknown.
   */
  retryCodes?: readonly (string | number)[];
  /** Returns the result for the caller, once the bank has taken the order. Default: the order's id. */
  tell?: (order: OwnOrder<Known, Answer>) => Told | Promise<Told>;
  /** Shared by all senders of a confirmation that makes several orders, so that the customer is asked only once. */
  consent?: { warnedOf?: SentOrder; done?: SentOrder };
  /** Whether the bank may still refuse the order after this result. The order then still counts as unanswered. */
  isPending?: (told: Told) => boolean;
};

/**
 * Sends the order of one confirmation, once. If the answer gets lost, looks for the order in the bank's list. Call
 * `isWanted` before the second factor: it asks customers who may be repeating an order whether they want to. "done"
 * means that the bank already has the order of this confirmation, so that sending it again only tells its outcome.
 */
export function carefulSender<Order, Known, Answer = unknown, Told = string | undefined>({
  kind,
  doubtMs,
  prepare = async () => undefined,
  send,
  idIn,
  list,
  idOf,
  isSame,
  retryCodes = [],
  tell = ({ id }) => id as Told,
  isPending = () => false,
  consent = {},
}: Errand<Order, Known, Answer, Told>) {
  const madeAt = Date.now();
  let before: Set<string> | undefined;
  let sent: OwnOrder<Known, Answer> | undefined;
  const listEarlier = () =>
    briefly(list).then((known) => {
      // A list that arrives after the order was sent may include it, so it doesn't show what was there before. An empty
      // one may come from a bank whose archive is down.
      if (!sent && (!before || known.length > 0)) before = new Set(known.map(idOf));
    }, noop);
  let listed = listEarlier();

  function noteOf(order: Order) {
    const isLike = (known: Known) => isSame(known, order);
    const note: OwnOrder<Known, Answer> = { key: orderKey(kind), at: 0, isSame: isLike, find };
    return note;

    // The bank may take hours to list an order, so its list can prove that one was made, but never that it wasn't.
    async function find(): Promise<string | undefined> {
      const known = await list();
      // This window's own orders of the last day may be listed only now. Those of other windows count for so long only if
      // `before` is empty, since the archive may have been down then. Older ones may have left the list.
      const since = ({ find: isOwn }: SentOrder) => madeAt - (before?.size && !isOwn ? LISTING_MS : DAY_MS);
      await readMarks(note.key);
      const others = ordersLike(note.key).filter(
        (other) => other !== note && (other.endedAt ?? other.at + ARRIVAL_MS) > since(other),
      );
      const fresh = known.filter((each) => !before?.has(idOf(each)));
      // A bank whose archive is down may answer with an empty list. So a list counts only if it continues the earlier
      // one: if that was empty, it can't hold more than the orders since.
      const isWhole = before?.size
        ? fresh.length < known.length
        : !before || known.length <= others.length + 1;
      if (!isWhole) return undefined;
      const isOfAnother = (each: Known) => belongsToAnother(idOf(each), note);
      const found = fresh.filter((each) => isLike(each) && !isOfAnother(each));
      // An entry that may belong to another order proves nothing about this one.
      const rivals = others.filter(
        ({ id, isSame: isTheirs }) =>
          !known.some((each) => idOf(each) === id) && found.some(isTheirs as typeof isLike),
      );
      // `isSame` may know how many entries are such orders, but not which ones. For each order that it left out, it chose
      // a wrong entry.
      const leftOut = fresh.filter((each) => isLike(each) === undefined && isOfAnother(each));
      const isElsewhere = rivals.some(({ find }) => !find); // one may stand for several of another window
      const [entry] = found;
      if (!before || !entry || isElsewhere || found.length <= rivals.length + leftOut.length)
        return undefined;
      note.entry = entry;
      note.id = idOf(entry);
      return note.id;
    }
  }

  async function end(order: OwnOrder<Known, Answer>): Promise<Told> {
    const told = await tell(order);
    if (isPending(told)) return told;
    sent = undefined;
    consent.done = order;
    noteShown(order, { isTaken: true });
    return told;
  }

  async function isWanted(): Promise<boolean | 'done'> {
    const last = await lastOrder(kind, doubtMs, sent);
    if (last && last.order === sent && last.state === 'done') return 'done';
    const { warnedOf, done } = consent;
    // After a yes, asks again only about a newer order, or once the bank turns out to have the one asked about.
    if (
      last &&
      last.order !== done &&
      (last.order === warnedOf ? last.state === 'done' : last.order.at > (warnedOf?.at ?? 0))
    ) {
      const isUnsure = last.state === 'unsure';
      if (!(await askToRepeat(getText(`lostAnswer.${last.state}`), { isUnsure }))) return false;
      consent.warnedOf = last.order;
      if (last.state === 'done') {
        noteEnd(last.order, { isTaken: true }); // the customer knows now that the bank has it
        listed = listEarlier(); // meanwhile, another window may have sent an equal order
      }
    }
    return true;
  }

  async function sendOnce(order: Order): Promise<Told> {
    const wanted = await isWanted();
    if (!wanted) throw new ServiceError(undefined, CALLED_OFF);
    if (sent && wanted === 'done') return end(sent);
    const [own, earlier] = [noteOf(order), sent];
    let ordersBefore = Number.POSITIVE_INFINITY;
    await noteSent(own); // already now: while this window prepares the order, another one must ask about it
    try {
      await prepare(order);
      if (!sent && !before?.size) listed = listEarlier();
      await Promise.race([listed, timeout(PATIENCE_MS)]);
      await ensureConnected();
      sent = own;
      await noteSent(own);
      ordersBefore = bankNews().orders; // an order call that leaves the phone adds one
      const answer = await send(order);
      const id = idIn?.(answer);
      if (idIn && !id) throw new ServiceError(undefined); // doesn't prove that the bank has the order
      Object.assign(own, { id, answer });
    } catch (error) {
      const { code, isUnclear } = ServiceError.from(error);
      if (bankNews().orders <= ordersBefore || !isUnclear) {
        sent = earlier; // the earlier order may still arrive
        noteEnd(own, { isTaken: false });
        const isTold = code === WRONG_CODE || retryCodes.includes(code);
        if (earlier && !earlier.endedAt && !isTold) throw new ServiceError(undefined, LOST_ANSWER);
        throw error;
      }
      await readMarks(own.key); // before `noteSent` overwrites another window's mark
      await noteSent(own); // restarts the time in which the order may still arrive
      const isFound = await lookFor(own.find);
      if (!isFound) throw new ServiceError(undefined, LOST_ANSWER); // the bank may still be at work on it
    }
    return end(own);
  }

  return Object.assign(sendOnce, { isWanted });
}
