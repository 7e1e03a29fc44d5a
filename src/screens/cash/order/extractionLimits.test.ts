import { findAmountIssue, findRepeatIssue, usualLimits } from './extractionLimits';

const limits = { operationLimit: 10_000, used: 4000, available: 10_000 };
const reached = (limit: string) => `Llegaste al límite de extracción diaria de ${limit}`;
const LEAST = 'El monto mínimo de extracción es de $ 100';
const BALANCE = 'Saldo insuficiente';

test.each([
  // amount, balance, limits, error message
  [0, 0, limits, undefined],
  [50, 20, limits, LEAST],
  [99, 50_000, limits, LEAST],
  [100, 50_000, limits, undefined],
  [100, 99.99, limits, BALANCE],
  [6000, 50_000, limits, undefined],
  [6001, 50_000, limits, reached('$10.000')],
  [6000, 50_000, { ...limits, used: 4000.01 }, reached('$10.000')],
  [1000, 50_000, { operationLimit: 5000, used: 0.1, available: 1000.1 }, undefined],
  [5001, 50_000, { operationLimit: 5000, used: 9000, available: 10_000 }, reached('$5.000')],
  [20_000, 10, limits, reached('$10.000')],
  [500, 50_000, undefined, undefined],
  [500, 400, undefined, BALANCE],
])('withdrawing %s with a balance of %s and the limits %j gives %j', (amount, balance, known, issue) => {
  expect(findAmountIssue({ amount, balance, limits: known })).toBe(issue);
});

test.each([
  [3000, 50_000, { ...usualLimits, used: 2500 }, reached('$5.000')],
  [30_000, 10, limits, BALANCE],
  [5000, 50_000, usualLimits, undefined],
  [8000, 50_000, { operationLimit: 6000, used: 0, available: 10_000 }, reached('$6.000')],
])(
  'withdrawing %s again with a balance of %s and the limits %j gives %j',
  (amount, balance, known, issue) => {
    expect(findRepeatIssue({ amount, balance, limits: known })).toBe(issue);
  },
);
