import type { MonthlyAverageBalance } from '@/services/AverageBalanceService';

type Comparison = {
  average: number;
  /** Empty when there is nothing to compare with, or nothing changed. */
  didiName: '' | 'arrowUp' | 'arrowDown';
  /** In percent, without a sign. */
  deltaAverage: number;
};

/** Compares a month's average balance with that of the month before. A missing month counts as 0. */
export function compareAverages(
  averages: readonly MonthlyAverageBalance[],
  year: number,
  month: number,
): Comparison {
  const averageOf = (wantedYear: number, wantedMonth: number) =>
    averages.find((entry) => entry.year === wantedYear && entry.month === wantedMonth)?.average ?? 0;
  const average = averageOf(year, month);
  const previous = month === 1 ? averageOf(year - 1, 12) : averageOf(year, month - 1);
  const change = previous === 0 ? 0 : 100 * (average / previous - 1);
  if (change === 0) return { average, didiName: '', deltaAverage: 0 };
  return { average, didiName: change > 0 ? 'arrowUp' : 'arrowDown', deltaAverage: Math.abs(change) };
}
