import { useSyncExternalStore } from 'react';

import { timeout } from './wait';

type News = {
  /** What the customer has had the bank do so far, whatever became of it. */
  orders: number;
  /** How often it is worth another look at what became of them. */
  looks: number;
};

/**
 * The pauses before the open pages look again for an order whose answer got lost. By the third it has arrived or never
 * will (`ARRIVAL_MS`); the fourth is for payments on which a shop decides later.
 */
const LOOKS_MS = [3000, 6000, 15_000, 60_000];

let news: News = { orders: 0, looks: 0 };
const listeners = new Set<() => void>();

function tell(changes: Partial<News>) {
  news = { ...news, ...changes };
  for (const listener of listeners) listener();
}

async function lookLater() {
  for (const pause of LOOKS_MS) {
    await timeout(pause);
    tell({ looks: news.looks + 1 });
  }
}

/**
 * The bank has been told to do something: from now on, nothing that it said before counts. `HttpClient` tells so after
 * each call that isn't a mere question. Pages ask again by `useAnswer` and `usePages`, `keepAccountsFresh` for all of
 * them, and `untilNews` forgets.
 */
export function orderEnded({ isUnsure }: { isUnsure: boolean }): void {
  tell({ orders: news.orders + 1 });
  if (isUnsure) void lookLater();
}

export function onBankNews(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Another record after each piece of news. */
export const bankNews = (): News => news;

export const useBankNews = (): News => useSyncExternalStore(onBankNews, bankNews);
