import type { MepHistoryItem } from '@/services/DollarMepService.types';

import { isPurchase } from '../isPurchase';

export type DateFilter = { title: string /** "2025-03-10". */; dateFrom: string };

export type ReceiptFilter = {
  date?: DateFilter | undefined;
  operation?: 'purchase' | 'sell' | undefined;
  bond?: 'AL30' | 'AL30D' | undefined;
};

/** The bank only looks at dates; what remains is chosen among the rows that have come. */
export const isWanted =
  ({ operation, bond }: ReceiptFilter) =>
  (movement: MepHistoryItem): boolean =>
    (!operation || isPurchase(movement) === (operation === 'purchase')) &&
    (!bond || movement.instrument === bond);
