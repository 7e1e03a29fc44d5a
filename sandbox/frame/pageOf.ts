import type { Call } from './Call.ts';
import { Refusal } from './Refusal.ts';

type Options<Item> = {
  /** If given, the list only has the entries between the requested days. */
  dayOf?: (item: Item) => string;
  /** The query's name for the page. The bank's lists differ in it, and none accepts the other one. */
  name?: 'page' | 'pageNumber';
};

/** Returns the requested page of a list. */
export function pageOf<Item>(
  { bank, query }: Call,
  all: readonly Item[],
  { dayOf, name = 'page' }: Options<Item> = {},
) {
  const { dateFrom = '', dateTo } = query;
  const page = Number(query[name]);
  const size = Number(query.pageSize);
  if (!(page >= 1 && size >= 1 && size <= 100)) throw new Refusal(400, 'INVALID_PAGE');
  const until = dateTo || bank.clock.today();
  const found = dayOf ? all.filter((item) => dayOf(item) >= dateFrom && dayOf(item) <= until) : all;
  return pageAt(found, page, size);
}

/** Returns one page of a list, with the numbers that the app reads. The first page is 1. */
export const pageAt = <Item>(all: readonly Item[], page: number, size: number) => ({
  page,
  totalPages: Math.ceil(all.length / size),
  totalItems: all.length,
  results: all.slice((page - 1) * size, page * size),
});
