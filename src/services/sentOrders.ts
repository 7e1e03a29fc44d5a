import { sentOrder } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { ARRIVAL_MS } from '@/utils/bankNews';
import { sha512 } from '@/utils/hash';

import { lookOnce } from './lookFor';
import { openOrder, orders, readMarks, type SentOrder } from './orderMarks';

export const DAY_MS = 24 * 60 * 60_000;

type Unanswered = { order: SentOrder; state: 'done' | 'unsure' } | undefined;

/** Four digits of a hash tell the customers of one phone apart, and are too few to find out who they are. */
export function orderKey(kind: string): string {
  const { dni, username } = SessionStore.user;
  return sentOrder(sha512(dni || username).slice(0, 4), kind);
}

/**
 * Whether an entry of a bank's list is known to belong to another order of the customer, of whatever kind. The bank may
 * leave out its id, which then proves nothing: orders on their way have none either.
 */
export const belongsToAnother = (id: string | undefined, own?: SentOrder): boolean =>
  Boolean(id) &&
  [...orders].some((order) => order !== own && order.id === id && order.key.startsWith(orderKey('')));

/** Whether the bank may still be at work on an order from before the login. */
export async function isAwaitingOrder(): Promise<boolean> {
  const keys = (await storage.getKeys()).filter((key) => key.startsWith(orderKey('')));
  const marks = await Promise.all(keys.map(storage.getItem));
  return marks.some((at) => Date.now() - Number(at) < ARRIVAL_MS);
}

/**
 * Returns the last order of a kind whose outcome the customer doesn't know yet, and whether the bank has it. `own` is
 * the order that the calling confirmation has sent itself: it comes first, however old it is.
 */
export async function lastOrder(kind: string, doubtMs = DAY_MS, own?: SentOrder): Promise<Unanswered> {
  const key = orderKey(kind);
  await readMarks(key);
  const order = own && orders.has(own) ? own : openOrder(key);
  if (!order || (order !== own && Date.now() - order.at > doubtMs)) return undefined;
  // Once a confirmation has found its order, a later look that fails must not make it send another.
  const id = (order === own && order.id) || (order.find && (await lookOnce(order.find)));
  return { order, state: id ? 'done' : 'unsure' };
}
