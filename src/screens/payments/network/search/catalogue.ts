import type { PMCCompany } from '@/services/PMCService.types';
import { PMCConstants } from '@/services/pmc/PMCConstants';
import { foldText } from '@/utils/foldText';

import type { CatalogueEntry } from '../PaymentsPMCStackParams';

export const isCompany = (entry: CatalogueEntry): entry is PMCCompany => 'category' in entry;

/** Sorts by name as the network does: accented capitals come after the Z. */
export function sortByName<Item>(items: readonly Item[], nameOf: (item: Item) => string): Item[] {
  const rank = (item: Item) => nameOf(item).toUpperCase();
  return [...items].sort((one, other) => Number(rank(one) > rank(other)) - Number(rank(one) < rank(other)));
}

/** Returns the entries of a category. If its id begins with 1, these are categories, otherwise companies. */
export const entriesOf = ({ id }: CatalogueEntry, catalogue: readonly CatalogueEntry[]): CatalogueEntry[] =>
  Number.parseInt(id, 2) > 0
    ? catalogue.filter(({ type }) => type === id)
    : catalogue.filter((entry) => isCompany(entry) && entry.category.id === id);

export const isSearching = (text: string): boolean => text.length >= PMCConstants.MINSIZETOFILTER;

/** Finds names that contain the text, with its accents or without: the network writes "Educacion". */
export function findServices(entries: readonly CatalogueEntry[], text: string): CatalogueEntry[] {
  const wanted = [text.trim().toLowerCase(), foldText(text)];
  return entries.filter(({ name }) => wanted.some((each) => name.toLowerCase().includes(each)));
}
