import type { FciFund, FciTenureItem } from '@/services/FciService.types';

import { totalsOf } from './holdings';

const fund = (species: string, currency?: string) => ({ species, currency }) as FciFund;
const item = (specie: string, totalAmount: number) =>
  ({ specie, status: 'OK', totalAmount }) as FciTenureItem;
const items = [item('1', 200), item('2', 1500.5), item('3', 0.25)];

test('each currency has its total, and a fund without a currency is in pesos', () => {
  const totals = totalsOf(items, [fund('1', 'USD'), fund('2', 'ARS'), fund('3')]);
  expect(totals).toMatchObject([
    { symbol: '$', amount: 1500.75 },
    { symbol: 'u$s', amount: 200 },
  ]);
});

test('without the list of funds, holdings have no total', () => {
  expect(totalsOf(items, [])).toBeUndefined();
  expect(totalsOf([], [])).toEqual([]);
});
