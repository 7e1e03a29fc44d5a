import type { Dayjs } from '@/utils/dayjs';

/** Number of rows, the same for every month, so that the content below a calendar never shifts. */
const WEEKS = 6;

/** Returns the days of a month ("2025-03-10") in weeks from Monday to Sunday. Days of other months are `undefined`. */
export function weeksOf(month: Dayjs): (string | undefined)[][] {
  const first = month.startOf('month');
  const daysBefore = (first.day() + 6) % 7;
  return Array.from({ length: WEEKS }, (_, week) =>
    Array.from({ length: 7 }, (_, place) => {
      const day = first.add(week * 7 + place - daysBefore, 'day');
      return day.isSame(first, 'month') ? day.format('YYYY-MM-DD') : undefined;
    }),
  );
}
