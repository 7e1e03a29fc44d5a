import { checkTransferAmount } from './checkTransferAmount';

test.each([
  // amount, balance, what is left of the limit, scheduled → what is wrong, whether it blocks the transfer
  [1000, 1000, 1000, false, undefined, false],
  [1000.01, 1000, 2000, false, 'overBalance', true],
  [800.01, 1000, 800, false, 'overLimit', true],
  [800, 1000, 800, false, undefined, false],
  [2000, 1000, 800, false, 'overBalance', true],
  [0.3, 0.1 + 0.2, 1, false, undefined, false],
  [1000.01, 1000, 800, true, 'fundsNeededLater', false],
  [900, 1000, 800, true, undefined, false],
])(
  'transferring %d with a balance of %d and a limit of %d (scheduled: %s) has the issue %s',
  (amount, balance, available, scheduled, issue, blocked) => {
    expect(checkTransferAmount({ amount, balance, available, scheduled })).toEqual({ issue, blocked });
  },
);
