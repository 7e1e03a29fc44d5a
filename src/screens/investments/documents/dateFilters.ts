import { getText } from '@/i18n/getText';
import { bankToday } from '@/utils/bankToday';

import type { DateFilter } from './ReceiptFilter';

const periods = [
  ['today', 0, 'day'],
  ['yesterday', 1, 'day'],
  ['lastWeek', 7, 'day'],
  ['last15Days', 15, 'day'],
  ['lastMonth', 1, 'month'],
  ['lastYear', 1, 'year'],
] as const;

export const yearAgo = () => bankToday().subtract(1, 'year').format('YYYY-MM-DD');

/** Returns the usual periods to filter by, counted back from today. */
export const dateFilters = (): DateFilter[] =>
  periods.map(([name, amount, unit]) => ({
    title: getText(`dolarMep.filters.${name}`),
    dateFrom: bankToday().subtract(amount, unit).format('YYYY-MM-DD'),
  }));
