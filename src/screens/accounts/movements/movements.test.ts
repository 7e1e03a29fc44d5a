import type { Movement } from '@/services/SavingAccountService.types';

import { dateFilterOptions } from './dateFilterOptions';
import { getFilter } from './getFilter';
import { loadPage } from './loadPage';
import { type MovementLine, movementLines } from './movementLines';

const on = (...days: string[]) => days.map((operationDate) => ({ operationDate }) as Movement);
/** Returns titles and days as a text: "Marzo 2024: 10 09". */
const read = (lines: MovementLine[]) =>
  lines
    .map(({ title, movement }) => `${title ? `${title}: ` : ''}${movement.operationDate.slice(8, 10)}`)
    .join(' ');

test('a month that spans two pages has only one title', () => {
  const first = movementLines(on('2024-03-10', '2024-03-09'));
  expect(read(first)).toBe('Marzo 2024: 10 09');
  const second = movementLines(on('2024-03-01', '2024-02-29', '2024-02-01'), first);
  expect(read(second)).toBe('01 Febrero 2024: 29 01');
  expect(read(movementLines(on('2024-01-31'), [...first, ...second]))).toBe('Enero 2024: 31');
});

test('the newest movement comes first within a month; the months keep the bank’s order', () => {
  expect(read(movementLines(on('2024-02-03', '2024-03-01', '2024-02-28', '2024-03-31')))).toBe(
    'Febrero 2024: 28 03 Marzo 2024: 31 01',
  );
});

test.each([
  ['has another page', 3, 'Marzo 2024: 09'],
  ['repeats its last page', 1, ''],
  ['doesn’t count its pages', 0, 'Marzo 2024: 09'],
])('a bank that %s', async (_, totalPages, shown) => {
  const movements = on('2024-03-09');
  const getMovements = async () => ({ movements, totalPages, actualPage: 2, totalItems: 0 });
  expect(read(await loadPage(getMovements, getFilter({ token: 'a' }, 2, '2024-01-01'), []))).toBe(shown);
});

describe('days', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('the filters by date start from today in Buenos Aires, also after midnight', () => {
    const days = () => dateFilterOptions().map(({ dateFrom }) => dateFrom);
    jest.setSystemTime(new Date('2024-03-31T23:59:00-03:00'));
    expect(days()).toEqual(['2024-03-31', '2024-03-30', '2024-03-24', '2024-03-16', '2024-02-29']);
    jest.setSystemTime(new Date('2024-04-01T00:01:00-03:00'));
    expect(days()[0]).toBe('2024-04-01');
    expect(getFilter({ token: 'a/b' }, 2, '2024-01-01')).toEqual({
      pageSize: 15,
      pageNumber: 2,
      dateFrom: '2024-01-01',
      dateTo: '2024-04-01',
      accountNumber: 'a/b',
    });
  });
});
