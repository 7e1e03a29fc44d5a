import { lastTaken } from '@/constants/storageKeys';
import { isInBackground, untilForeground } from '@/platform/appState';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

/** How long banks may take to list an order, apart from rare delays. */
export const LISTING_MS = 10 * 60_000;
/** How long customers may need to read the outcome of an order. */
const READING_MS = 10_000;

export type SentOrder = {
  /** The customer and the kind of order. */
  key: string;
  /** When the order was sent, or its answer got lost. */
  at: number;
  /** When the customer learnt what became of the order. */
  endedAt?: number;
  /** The order's id in the bank's list, once known. */
  id?: string | undefined;
  isSame: (known: never) => boolean | undefined;
  /**
   * Returns the order's id if the bank lists it, and can't have meant another one. Absent if the order was sent in another
   * window or before the app was restarted.
   */
  find?: () => Promise<string | undefined>;
};

/** The orders since the app started and unanswered earlier ones, except those that the bank refused or never got. */
export const orders = new Set<SentOrder>();
export const ordersLike = (key: string) => [...orders].filter((order) => order.key === key);

/**
 * Returns the newest order whose outcome the customer doesn't know yet. If they have made another since, they agreed to
 * that, so this one only counts for as long as the bank may take to list it.
 */
export function openOrder(key: string): SentOrder | undefined {
  const like = ordersLike(key);
  const lastMade = Math.max(0, ...like.map(({ at, endedAt }) => (endedAt ? at : 0)));
  const since = Math.min(lastMade, Date.now() - LISTING_MS);
  return like.findLast(({ at, endedAt }) => !endedAt && at >= since);
}

/** Marks an unanswered order on the phone, in case the customer closes an app that seems to hang. */
async function mark(key: string): Promise<void> {
  const open = openOrder(key);
  await (open ? storage.setItem(key, String(open.at)) : storage.removeItem(key)).catch(noop);
}

/**
 * Brings `orders` up to date with those of a kind that were sent in another window or before the app was restarted: one
 * that is unanswered, and the last one that the bank has taken.
 */
export async function readMarks(key: string): Promise<void> {
  const markedAt = Number(await storage.getItem(key).catch(noop));
  const isOwn = ordersLike(key).some(({ at }) => at >= markedAt);
  if (!isOwn && markedAt) orders.add({ key, at: markedAt, isSame: () => true });
  // The other window removes the mark at the order's end.
  if (!markedAt) for (const order of ordersLike(key)) if (!order.find && !order.endedAt) orders.delete(order);
  const at = Number(await storage.getItem(lastTaken(key)).catch(noop));
  if (at && !ordersLike(key).some((order) => order.endedAt && order.at === at))
    orders.add({ key, at, endedAt: at, isSame: () => true });
}

/** Called before an order is sent, and again when its answer got lost. */
export function noteSent(order: SentOrder): Promise<void> {
  order.at = Date.now();
  orders.delete(order); // so that the newest one is the last
  orders.add(order);
  return mark(order.key);
}

/** Called when the customer learns the outcome of an order. */
export function noteEnd(order: SentOrder, { isTaken }: { isTaken: boolean }): void {
  order.endedAt = Date.now();
  if (isTaken) void storage.setItem(lastTaken(order.key), String(order.at)).catch(noop);
  else orders.delete(order);
  void mark(order.key);
}

/**
 * Called when the app shows the outcome of an order. Customers read it only in the foreground. If the app or the session
 * ends before, they are asked next time.
 */
export function noteShown(order: SentOrder, outcome: { isTaken: boolean }): void {
  const { token } = SessionStore.user;
  const noteRead = () => token === SessionStore.user.token && noteEnd(order, outcome);
  if (isInBackground()) void untilForeground().then(noteRead);
  else noteRead();
}

/**
 * Called when the app breaks down. An order that ended just before is unanswered again, since the customer may not have
 * seen its outcome.
 */
export function reopenLatest(): void {
  for (const order of orders) {
    if (!order.find || !order.endedAt || Date.now() - order.endedAt > READING_MS) continue;
    delete order.endedAt;
    void mark(order.key);
  }
}
