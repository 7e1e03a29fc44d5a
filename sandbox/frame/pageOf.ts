import type { Call } from './Call.ts';
import { Refusal } from './Refusal.ts';

/** Returns the requested page of a list. With `dayOf`, the list only has the entries between the requested days. */
export function pageOf<Item>({ bank, query }: Call, all: readonly Item[], dayOf?: (item: Item) => string) {
  const { dateFrom = '', dateTo, pageNumber } = query;
  const page = Number(query.page ?? pageNumber);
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
