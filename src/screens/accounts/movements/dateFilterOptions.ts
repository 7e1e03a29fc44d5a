import type { TextKey } from '@/i18n/getText';
import { bankToday } from '@/utils/bankToday';

export type DateFilterOption = {
  title: Extract<TextKey, `filters.${string}`>;
  /** The first day shown; the last one is always today. */
  dateFrom: string;
};

/** Returns the filters by date. Call it whenever they are shown, because the app may run past midnight. */
export function dateFilterOptions(): DateFilterOption[] {
  const today = bankToday();
  const options = [
    ['filters.today', today],
    ['filters.yesterday', today.subtract(1, 'day')],
    ['filters.last7Days', today.subtract(7, 'day')],
    ['filters.last15Days', today.subtract(15, 'day')],
    ['filters.lastMonth', today.subtract(1, 'month')],
  ] as const;
  return options.map(([title, day]) => ({ title, dateFrom: day.format('YYYY-MM-DD') }));
}
