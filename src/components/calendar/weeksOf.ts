import type { Dayjs } from '@/utils/dayjs';

/** Always as many, so that what stands below a calendar never moves. */
const WEEKS = 6;

/** The days of a month, "2025-03-10", in weeks from Monday to Sunday. Days of other months are left out. */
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
