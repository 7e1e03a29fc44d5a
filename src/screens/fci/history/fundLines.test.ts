import type { FciOperation } from '@/services/FciService.types';

import { newestFirst, withMonths } from './fundLines';

const operation = (created: string) => ({ operation: { created } }) as FciOperation;

test('a month that goes on in the next page has one title', () => {
  const first = withMonths([operation('2024-05-20'), operation('2024-05-09')], []);
  const next = withMonths([operation('2024-05-02'), operation('2024-04-30')], first);
  expect([...first, ...next].map(({ title }) => title)).toEqual([
    ...['Mayo 2024', undefined, undefined, 'Abril 2024'],
  ]);
});

test('an order without a date comes last', () => {
  const orders = [operation(''), operation('2024-05-09'), operation('2024-05-20')];
  expect(newestFirst(orders).map((order) => order.operation.created)).toEqual([
    ...['2024-05-20', '2024-05-09', '2023-01-01'],
  ]);
});
