import type { FciFund, FciTenureItem } from '@/services/FciService.types';

import { checkRescue, percentOf, rescueLimits } from './checkRescue';
import { checkSubscription, subscriptionLimits } from './checkSubscription';

const fundOf = (fundStatus: string) =>
  ({ species: '1', minAmount: 100, fundStatus, fundDetail: { volume: 5000 } }) as FciFund;
const settled = (totalAmount: number): FciTenureItem => ({
  specie: '1',
  fciName: '',
  status: 'OK',
  totalAmount,
});
const order = (investmentAmount: number): FciTenureItem => ({
  specie: '1',
  fciName: '',
  status: 'PENDING',
  investmentAmount,
});

test.each([
  ['belowMinimum', 99.99, 400],
  [undefined, 100, 400],
  [undefined, 1000, 5000],
  ['aboveMaximum', 1000.01, 5000],
  ['overBalance', 1000.01, 1000],
  [undefined, 0, 0],
])('"%s" is the problem when investing %d with a balance of %d', (problem, amount, balance) => {
  const limits = subscriptionLimits(fundOf('OPEN'), [settled(400), order(100)]);
  expect(checkSubscription({ ...limits, amount, balance })).toBe(problem);
});

test.each([
  { status: 'OPEN', items: [settled(1000.456)], maximum: 1000.45 },
  // In binary fractions these two come to 100.89999999999999, and 1.15 * 100 to 114.99999999999999.
  { status: 'OPEN', items: [settled(131.1), order(-30.2), order(500)], maximum: 100.9 },
  { status: 'OPEN', items: [settled(1.15)], maximum: 1.15 },
  { status: 'CLOSED', items: [settled(100.01)], maximum: 80 },
  { status: 'CLOSED', items: [settled(100.1)], maximum: 80.08 },
  { status: 'CLOSED', items: [], maximum: 0 },
  { status: 'OPEN', items: [settled(50), order(-60)], maximum: 0 },
])('up to $maximum can be withdrawn while the fund is $status', ({ status, items, maximum }) => {
  const limits = rescueLimits('1', fundOf(status), items);
  expect(limits.maximum).toBe(maximum);
  const wrong = (amount: number) => {
    const { overPart, overHolding } = checkRescue({ ...limits, amount });
    return overPart || overHolding;
  };
  expect([wrong(maximum), wrong(maximum + 0.01)]).toEqual([false, true]);
});

test.each([
  [49.99, { belowMinimum: true, overPart: false, overHolding: false }],
  [50, { belowMinimum: false, overPart: false, overHolding: false }],
  [50.01, { belowMinimum: false, overPart: false, overHolding: true }],
])('withdrawing %d of 50, a holding below the minimum, has the problems %j', (amount, problems) => {
  const limits = rescueLimits('1', fundOf('OPEN'), [settled(50)]);
  expect(checkRescue({ ...limits, amount })).toEqual(problems);
});

test('a closed fund pays nothing back if 80 % of the holding is less than its minimum', () => {
  for (const holding of [110, 50]) {
    const limits = rescueLimits('1', fundOf('CLOSED'), [settled(holding)]);
    expect(checkRescue({ ...limits, amount: limits.maximum }).belowMinimum).toBe(true);
  }
});

test.each([
  [375, 1000, 37],
  [999.99, 1000, 99],
  [99_999.99, 100_000, 99],
  [0.29, 1, 29],
  [80_264.25, 100_330.32, 80],
  [1000.01, 1000, 100],
  [0, 0, 0],
])('%d of %d is %d %%', (amount, holding, percent) => {
  expect(percentOf(amount, holding)).toBe(percent);
});
