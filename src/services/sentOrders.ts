import { sentOrder } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { ask } from '@/utils/ask';
import { orderEnded } from '@/utils/bankNews';
import { sha512 } from '@/utils/hash';
import { noop } from '@/utils/noop';

/** What the bank doesn't list so long after it was sent has never arrived. */
export const ARRIVAL_MS = 25_000;
/** Nobody is asked about an order that is older. */
const DOUBT_MS = 10 * 60_000;

export type SentOrder = {
  /** Whose it is, and of which kind. */
  key: string;
  at: number;
  /** When the customer learnt what became of it. */
  endedAt?: number;
  /** What the bank calls it, once that is known. */
  name?: string | undefined;
  isSame: (known: never) => boolean;
  /** Its name in the bank's list, `false` when it isn't there, nothing when it can't be told from another. */
  find: () => Promise<string | false | undefined>;
};

/** What this run of the app has sent, but for what the bank has refused. */
const orders = new Set<SentOrder>();

/** Enough to tell the customers of one phone apart, and too little to find out who they are. */
const customer = () => sha512(SessionStore.user.dni).slice(0, 4);
export const orderKey = (kind: string) => sentOrder(customer(), kind);

export const othersLike = (order: SentOrder) =>
  [...orders].filter((other) => other !== order && other.key === order.key);

/** Before it is sent: the note outlives an app that is ended for seeming to hang. */
export async function noteSent(order: SentOrder): Promise<void> {
  orders.add(order);
  await storage.setItem(order.key, String(order.at)).catch(noop);
}

/** The customer learns what became of it. */
export function noteEnd(order: SentOrder, { isTaken }: { isTaken: boolean }): void {
  order.endedAt = Date.now();
  if (!isTaken) orders.delete(order);
  storage.removeItem(order.key).catch(noop);
}

/** What is known of the last order of a kind, while its answer is still owed to the customer. */
export async function lastOrder(kind: string): Promise<'done' | 'unsure' | undefined> {
  const key = orderKey(kind);
  const last = [...orders].findLast((order) => order.key === key);
  const at = last ? !last.endedAt && last.at : Number(await storage.getItem(key).catch(noop));
  if (!at || Date.now() - at > DOUBT_MS) return undefined;
  const name = await last?.find().catch(noop);
  if (!last || name === undefined) return 'unsure';
  if (name) return 'done';
  if (Date.now() < last.at + ARRIVAL_MS) return 'unsure';
  noteEnd(last, { isTaken: false });
  return lastOrder(kind);
}

/** Nobody but the customer knows whether an order is the last one again or one more. */
export async function isOneMore(kind: string): Promise<boolean> {
  const last = await lastOrder(kind);
  if (!last) return true;
  orderEnded({ isUnsure: last === 'unsure' }); // the pages look what has become of it
  return ask({
    title: getText('lostAnswer.another'),
    text: getText(`lostAnswer.${last}`),
    yes: getText('lostAnswer.goOn'),
  });
}
