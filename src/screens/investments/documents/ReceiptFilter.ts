import type { MepHistoryItem } from '@/services/DollarMepService.types';

import { isPurchase } from '../isPurchase';

/** `dateFrom` is written as "2025-03-10". */
export type DateFilter = { title: string; dateFrom: string };

export type ReceiptFilter = {
  /** The earliest day. Without it, the list has no limit. Only one that was chosen has a title. */
  date?: { title?: string; dateFrom: string } | undefined;
  operation?: 'purchase' | 'sell' | undefined;
  bond?: 'AL30' | 'AL30D' | undefined;
};

/** Returns a filter for the loaded rows: the bank itself only filters by date. */
export const isWanted =
  ({ operation, bond }: ReceiptFilter) =>
  (movement: MepHistoryItem): boolean =>
    (!operation || isPurchase(movement) === (operation === 'purchase')) &&
    (!bond || movement.instrument === bond);
