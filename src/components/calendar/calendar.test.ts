import { calendarDay } from '@/utils/calendarDay';

import { stepDay } from './stepDay';
import { weeksOf } from './weeksOf';

test.each([
  // a day of the month, the month's length, the weekday of its first day (0 is Monday)
  ['2027-02-10', 28, 0],
  ['2026-12-31', 31, 1],
  ['2026-11-01', 30, 6],
  ['2028-02-29', 29, 1],
])('the month of %s has %d days, and the first one stands under its weekday', (day, count, place) => {
  const days = weeksOf(calendarDay(day)).flat();
  const month = day.slice(0, 8);
  expect(days.indexOf(`${month}01`)).toBe(place);
  expect(days.lastIndexOf(`${month}${count}`)).toBe(place + count - 1);
  expect(days.filter(Boolean)).toHaveLength(count);
});

test.each([
  ['ArrowRight', '2026-12-31', '2027-01-01'],
  ['ArrowUp', '2027-01-03', '2026-12-27'],
  ['PageDown', '2027-01-31', '2027-02-28'],
  ['a', '2027-01-31', undefined],
])('the key "%s" leads from %s to %s', (key, from, to) => {
  expect(stepDay(from, key)).toBe(to);
});
