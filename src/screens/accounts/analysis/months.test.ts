import { compareAverages } from '../averageBalance/compareAverages';
import { currentMonth, lastDayOf, monthAfter } from './months';

test('a month ends at midnight in Buenos Aires, not in UTC', () => {
  jest.useFakeTimers({ now: new Date('2024-02-01T02:59:00Z') });
  expect(currentMonth()).toBe('2024-01-01');
  jest.setSystemTime(new Date('2024-02-01T03:00:00Z'));
  expect(currentMonth()).toBe('2024-02-01');
  jest.useRealTimers();
});

test.each([
  ['2024-03-01', '2024-02-01', '2024-02-29'],
  ['2024-01-01', '2023-12-01', '2023-12-31'],
  ['2025-05-01', '2025-04-01', '2025-04-30'],
])('before %s comes the month from %s to %s', (month, first, last) => {
  expect(monthAfter(month, -1)).toBe(first);
  expect(lastDayOf(first)).toBe(last);
  expect(monthAfter(first, 1)).toBe(month);
});

test.each([
  ['rises has an arrow up', 1000, 1500, 'arrowUp', 50],
  ['falls has an arrow down', 1000, 500, 'arrowDown', 50],
  ['stays the same has no arrow', 1000, 1000, '', 0],
  ['follows one of 0 has no arrow', 0, 1000, '', 0],
])('an average that %s', (_, before, average, didiName, deltaAverage) => {
  const averages = [
    { year: 2023, month: 12, average: before },
    { year: 2024, month: 1, average },
  ];
  expect(compareAverages(averages, 2024, 1)).toEqual({ average, didiName, deltaAverage });
});
