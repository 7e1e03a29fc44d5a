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
  ['nothing typed', 0, {}, false, []],
  ['less than a deposit takes', 999.99, {}, false, ['belowMinimum']],
  ['the least', 1000, {}, true, []],
  ['the whole balance', 1_000_000.3, {}, true, []],
  ['a cent more than the balance', 1_000_000.31, {}, true, ['overBalance', 'isSimulate']],
  ['the most', 1e8, { balance: 2e8, limit: undefined }, true, []],
  ['a cent more than the most', 1e8 + 0.01, {}, false, ['aboveMaximum', 'overBalance', 'isSimulate']],
  ['up to the limit', 500_000, { running: 4_500_000 }, true, []],
  ['a cent over the limit', 500_000.01, { running: 4_500_000 }, true, ['overLimit', 'exceedsLimit']],
  ['over a limit that nobody knows', 600_000, { running: undefined }, true, []],
] as const)('an amount is checked: %s', (_, amount, change, canContinue, expected) => {
  const check = checkFixedTermAmount({ amount, balance: 1_000_000.3, limit: 5e6, running: 0, ...change });
  expect(check.canContinue).toBe(canContinue);
  expect(FLAGS.filter((flag) => check[flag])).toEqual(expected);
});
