import { sentOrder } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { sha512 } from '@/utils/hash';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

/** How long an order waits for the bank's list, which tells it from similar orders. */
export const PATIENCE_MS = 3000;
/** If the bank doesn't list an order this long after its answer got lost, the order has never arrived. */
export const ARRIVAL_MS = 25_000;
/** The customer isn't asked about unanswered orders older than this, unless the order must never be repeated. */
const DOUBT_MS = 10 * 60_000;

/** An order's name in the bank's list; `false` when it isn't listed, `undefined` when it can't be told from another. */
export type Found = string | false | undefined;

export type SentOrder = {
  /** The customer and the kind of order. */
  key: string;
  /** When it was sent, or its answer got lost. */
  at: number;
  /** When the customer learnt what became of it. */
  endedAt?: number;
  /** The order's name in the bank's list, once known. */
  name?: string | undefined;
  isSame: (known: never) => boolean;
  find: () => Promise<Found>;
};

/** All orders since the app started, except those that the bank has refused or never got. */
const orders = new Set<SentOrder>();
export const ordersLike = (key: string) => [...orders].filter((order) => order.key === key);

/** Enough to tell the customers of one phone apart, and too little to find out who they are. */
const customer = () => sha512(SessionStore.user.dni).slice(0, 4);
export const orderKey = (kind: string) => sentOrder(customer(), kind);

/** Marks an unanswered order on the phone, in case the customer closes an app that seems to hang. */
async function mark(key: string): Promise<void> {
  const last = ordersLike(key).at(-1);
  const isOpen = last && !last.endedAt;
  await (isOpen ? storage.setItem(key, String(last.at)) : storage.removeItem(key)).catch(noop);
}

/** Called before an order is sent, and again when its answer got lost. */
export function noteSent(order: SentOrder): Promise<void> {
  order.at = Date.now();
  orders.add(order);
  return mark(order.key);
}

/** Called when the customer learns the outcome of an order. */
export function noteEnd(order: SentOrder, { isTaken }: { isTaken: boolean }): void {
  order.endedAt = Date.now();
  if (!isTaken) orders.delete(order);
  void mark(order.key);
}

/** The last order of a kind, if the customer doesn't know its outcome yet, and what is known by now. */
export async function lastOrder(
  kind: string,
  doubtMs = DOUBT_MS,
): Promise<{ order: SentOrder; state: 'done' | 'unsure' } | undefined> {
  const key = orderKey(kind);
  const markedAt = Number(await storage.getItem(key).catch(noop));
  // Sent before the app was ended, or in another window.
  if (markedAt > (ordersLike(key).at(-1)?.at ?? 0))
    orders.add({ key, at: markedAt, isSame: () => true, find: async () => undefined });
  const order = ordersLike(key).at(-1);
  if (!order || order.endedAt || Date.now() - order.at > doubtMs) return undefined;
  const name = await Promise.race([order.find().catch(noop), timeout(PATIENCE_MS)]);
  if (name) return { order, state: 'done' };
  if (name !== false || Date.now() < order.at + ARRIVAL_MS) return { order, state: 'unsure' };
  noteEnd(order, { isTaken: false });
  return lastOrder(kind, doubtMs); // the one before it may be open, too
}
