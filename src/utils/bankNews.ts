import { useSyncExternalStore } from 'react';

import { timeout } from './wait';

type News = {
  /** Counts the customer's orders, whatever their outcome. Answers from before the last one are stale. */
  orders: number;
  /** Counts those orders whose answer got lost. */
  lost: number;
  /** Counts the later refreshes for orders whose answer got lost. */
  looks: number;
  /** Counts the returns from other apps. */
  returns: number;
};

/** How long an order whose answer got lost may still be on its way to the bank. */
export const ARRIVAL_MS = 90_000;
/** The pauses before the open pages look again for an order whose answer got lost. */
const LOOKS_MS = [3000, 6000, 15_000, ARRIVAL_MS - 24_000];

let news: News = { orders: 0, lost: 0, looks: 0, returns: 0 };
const listeners = new Set<() => void>();

function tell(changes: Partial<News>) {
  news = { ...news, ...changes };
  for (const listener of listeners) listener();
}

let latest: object | undefined;

/**
 * Refreshes the open pages several times, until every order that was sent by now has arrived or never will. Replaces
 * the series of an earlier order, which ends sooner.
 */
export async function lookLater(): Promise<void> {
  const own = {};
  latest = own;
  for (const pause of LOOKS_MS) {
    await timeout(pause);
    if (latest !== own) return;
    tell({ looks: news.looks + 1 });
  }
}

/**
 * Marks everything that the bank answered before as stale. `HttpClient` calls this after each call that isn't a mere
 * question. `useAnswer` and `usePages` then refresh their page, `keepAccountsFresh` the balances, and `untilNews` drops
 * its cache.
 */
export function orderEnded({ isUnsure }: { isUnsure: boolean }): void {
  tell({ orders: news.orders + 1, lost: news.lost + Number(isUnsure) });
  if (isUnsure) void lookLater();
}

/** Refreshes the open pages after customers have used another app, where they may have moved money. */
export const noteReturn = (): void => tell({ returns: news.returns + 1 });

export function onBankNews(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The current counts: a new object after each change, the same one in between. */
export const bankNews = (): News => news;

export const useBankNews = (): News => useSyncExternalStore(onBankNews, bankNews);
