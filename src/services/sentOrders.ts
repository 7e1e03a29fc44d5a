import { sentOrder } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { sha512 } from '@/utils/hash';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

/** So long an order waits for what tells it from others. */
export const PATIENCE_MS = 3000;
/** What the bank doesn't list so long after its answer got lost has never arrived. */
export const ARRIVAL_MS = 25_000;
/** Nobody is asked about an order that is older, unless it is one that is never made twice. */
const DOUBT_MS = 10 * 60_000;

/** What the bank calls an order, `false` when it doesn't list it, nothing when it can't be told from another. */
export type Found = string | false | undefined;

export type SentOrder = {
  /** Whose it is, and of which kind. */
  key: string;
  /** When it was sent, or its answer got lost. */
  at: number;
  /** When the customer learnt what became of it. */
  endedAt?: number;
  /** What the bank calls it, once that is known. */
  name?: string | undefined;
  isSame: (known: never) => boolean;
  find: () => Promise<Found>;
};

/** All that was sent since the app started, but for what the bank has refused or never got. */
const orders = new Set<SentOrder>();
export const ordersLike = (key: string) => [...orders].filter((order) => order.key === key);

/** Enough to tell the customers of one phone apart, and too little to find out who they are. */
const customer = () => sha512(SessionStore.user.dni).slice(0, 4);
export const orderKey = (kind: string) => sentOrder(customer(), kind);

/** The mark on the phone outlives an app that is ended for seeming to hang. */
async function mark(key: string): Promise<void> {
  const last = ordersLike(key).at(-1);
  const isOpen = last && !last.endedAt;
  await (isOpen ? storage.setItem(key, String(last.at)) : storage.removeItem(key)).catch(noop);
}

/** Before it is sent, and once more when its answer got lost. */
export function noteSent(order: SentOrder): Promise<void> {
  order.at = Date.now();
  orders.add(order);
  return mark(order.key);
}

/** The customer learns what became of it. */
export function noteEnd(order: SentOrder, { isTaken }: { isTaken: boolean }): void {
  order.endedAt = Date.now();
  if (!isTaken) orders.delete(order);
  void mark(order.key);
}

/** The last order of a kind, while the customer hasn't learnt what became of it, and what is known by now. */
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
