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
  return {
    page,
    totalPages: Math.ceil(found.length / size),
    totalItems: found.length,
    results: found.slice((page - 1) * size, page * size),
  };
}
