import { checkFixedTermAmount } from './checkFixedTermAmount';

const FLAGS = [
  'belowMinimum',
  'aboveMaximum',
  'overBalance',
  'overLimit',
  'isSimulate',
  'exceedsLimit',
] as const;

test.each([
  ['an amount of 0 shows no error, but can’t be deposited', 0, {}, false, []],
  ['an amount below the minimum shows an error', 999.99, {}, false, ['belowMinimum']],
  ['exactly the minimum can be deposited', 1000, {}, true, []],
  ['the whole balance can be deposited', 1_000_000.3, {}, true, []],
  ['a cent above the balance can only be simulated', 1_000_000.31, {}, true, ['overBalance', 'isSimulate']],
  ['exactly the maximum can be deposited', 1e8, { balance: 2e8, limit: undefined }, true, []],
  ['more than the maximum is refused', 1e8 + 0.01, {}, false, ['aboveMaximum', 'overBalance', 'isSimulate']],
  ['an amount that reaches the limit is accepted', 500_000, { running: 4_500_000 }, true, []],
  [
    'a cent over the limit for all deposits shows an error',
    500_000.01,
    { running: 4_500_000 },
    true,
    ['overLimit', 'exceedsLimit'],
  ],
  ['the limit isn’t checked while the running sum is unknown', 600_000, { running: undefined }, true, []],
] as const)('%s', (_, amount, change, canContinue, expected) => {
  const check = checkFixedTermAmount({ amount, balance: 1_000_000.3, limit: 5e6, running: 0, ...change });
  expect(check.canContinue).toBe(canContinue);
  expect(FLAGS.filter((flag) => check[flag])).toEqual(expected);
});
