import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { timeout } from '@/utils/wait';

import { ensureConnected } from './ensureConnected';
import { ServiceError } from './http/ServiceError';

/** So long an order waits for the list from before it, which tells it from an equal older one. */
const PATIENCE_MS = 3000;
/** The pauses between looks for an order whose answer got lost, while the customer waits. */
export const LOOKS_MS = [1000, 2000, 3000, 4000];
/** What the bank doesn't list so long after it was sent has never arrived. */
const ARRIVAL_MS = 25_000;
/** Who orders the same so long afterwards wants it twice. */
const DOUBT_MS = 10 * 60_000;

/** Our own code for an order of which nobody can tell yet whether the bank has taken it. */
export const LOST_ANSWER = 'LOST_ANSWER';
const lostAnswer = () => new ServiceError(undefined, LOST_ANSWER);

type Errand<Order, Known, Answer> = {
  /**
   * What the customer wants, in words that are the same when they order it again on another page. Needed where that would
   * do it twice.
   */
  about?: (order: Order) => readonly (string | number | undefined)[];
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

/** An order whose answer got lost. */
type Doubt = {
  session: string | undefined;
  /** The confirmation that sent it. */
  sender: object;
  /** Orders of one kind share a list. */
  kind: unknown;
  /** What the bank had listed before, or for another order since; nothing when the list couldn't be had. */
  before: Set<string> | undefined;
  sentAt: number;
};
const doubts = new Map<unknown, Doubt>();

/**
 * Sends the order of one confirmation and gives its name. After a lost answer the bank's list tells whether the order has
 * arrived, and whoever confirms the same again, here or on a new page, doesn't pay twice.
 */
export function carefulSender<Order, Known, Answer = unknown>({
  about,
  send,
  nameIn,
  list,
  nameOf,
  isSame,
  refusals,
}: Errand<Order, Known, Answer>) {
  const sender = {};
  let knownBefore: Set<string> | undefined;
  let hasSent = false;
  const listed = list().then((known) => {
    // A list that comes after the order was sent may hold it already, and tells nothing.
    if (!hasSent) knownBefore = new Set(known.map(nameOf));
  }, noop);

  const keyOf = (order: Order) => about?.(order).join(' ') ?? sender;
  const kindOf = (order: Order) => about?.(order)[0] ?? sender;
  function doubtAbout(order: Order): Doubt | undefined {
    const doubt = doubts.get(keyOf(order));
    const counts = doubt?.session === SessionStore.user.token && Date.now() - doubt.sentAt < DOUBT_MS;
    return counts ? doubt : undefined;
  }

  /** Nothing when the list doesn't have it. Fails when the list can't be had, or has an equal one of unknown age. */
  async function findSent(order: Order, { before }: Doubt): Promise<string | undefined> {
    const equal = (await list()).filter((each) => isSame(each, order) && !before?.has(nameOf(each)));
    if (equal[0] && !before) throw lostAnswer();
    return equal[0] && nameOf(equal[0]);
  }

  /** Looks once after each pause, and tells what the last look told. */
  async function lookFor(order: Order, doubt: Doubt, pauses: readonly number[]): Promise<string | undefined> {
    for (const [index, pause] of pauses.entries()) {
      await timeout(pause);
      const isLast = index === pauses.length - 1;
      const name = await findSent(order, doubt).catch(() => {
        if (isLast) throw lostAnswer();
      });
      if (name) {
        doubts.delete(keyOf(order));
        return name;
      }
    }
    return undefined;
  }

  /** Nothing when the bank has none like it by now. */
  async function findEarlier(order: Order, doubt: Doubt): Promise<string | undefined> {
    const left = doubt.sentAt + ARRIVAL_MS - Date.now();
    const name = await lookFor(order, doubt, left > 0 ? [0, left / 2, left / 2] : [0]);
    if (name && doubt.sender !== sender)
      showMessageInfo(getText('lostAnswer.earlier'), getText('lostAnswer.earlierTitle'));
    return name;
  }

  return async function sendOnce(order: Order): Promise<string | undefined> {
    const earlier = doubtAbout(order);
    const sent = earlier && (await findEarlier(order, earlier));
    if (sent) return sent;
    await Promise.race([listed, timeout(PATIENCE_MS)]);
    await ensureConnected();
    hasSent = true;
    try {
      const answer = await send(order);
      const name = nameIn?.(answer);
      if (nameIn && !name) throw new ServiceError(undefined); // whoever answered, it was not the bank
      doubts.delete(keyOf(order));
      if (name)
        for (const doubt of doubts.values()) if (doubt.kind === kindOf(order)) doubt.before?.add(name);
      return name;
    } catch (error) {
      const failure = ServiceError.from(error);
      if (!failure.isUnclear || refusals.includes(String(failure.code))) throw error;
      const session = SessionStore.user.token;
      const kind = kindOf(order);
      const doubt = { before: knownBefore, ...earlier, kind, session, sender, sentAt: Date.now() };
      doubts.set(keyOf(order), doubt);
      const name = await lookFor(order, doubt, LOOKS_MS);
      if (name) return name;
      throw lostAnswer(); // the bank may still be at work on it
    }
  };
}
