import type { MepHistoryItem } from '@/services/DollarMepService.types';

import { groupReceiptsByMonth } from './groupReceiptsByMonth';
import { isWanted } from './ReceiptFilter';

const movement = (created: string, instrument = 'AL30') =>
  ({ instrument, operation: { created } }) as MepHistoryItem;

test('a month that goes on in the next page has one heading', () => {
  const rows = ['2024-03-20T10:00:00', '2024-03-02T10:00:00', '2024-02-28T23:59:00', '2023-03-01T00:00:00'];
  expect(
    groupReceiptsByMonth(rows.map((day) => movement(day))).map(({ title, data }) => [title, data.length]),
  ).toEqual([
    ['Marzo 2024', 2],
    ['Febrero 2024', 1],
    ['Marzo 2023', 1],
  ]);
});

test.each([
  [{}, ['AL30', 'AL30D', 'AY24']],
  [{ operation: 'purchase' as const }, ['AL30', 'AL30D']],
  [{ operation: 'sell' as const }, ['AY24']],
  [{ operation: 'purchase' as const, bond: 'AL30D' as const }, ['AL30D']],
])('the filter %j leaves %j', (filter, left) => {
  const all = ['AL30', 'AL30D', 'AY24'].map((instrument) => movement('2024-03-01', instrument));
  expect(all.filter(isWanted(filter)).map(({ instrument }) => instrument)).toEqual(left);
});
