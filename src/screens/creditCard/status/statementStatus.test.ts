import { bankToday } from '@/utils/bankToday';

import { type Statement, statementStatus } from './statementStatus';

const inDays = (days: number) => bankToday().add(days, 'day').format('YYYY-MM-DD');

const closed: Statement = {
  hasStatements: true,
  statementDate: inDays(-5),
  expirationDate: inDays(9),
  minimumToPay: 1000,
  totalToPay: 5000,
  totalPaid: 0,
  dollarsDue: 0,
  inDebt: false,
  paymentType: 'MANUAL',
  debitSize: 'MINIMUM',
  stopDebit: false,
};
const dueToday = { expirationDate: inDays(0) };
const overdue = { expirationDate: inDays(-1) };
const automatic = { paymentType: 'AUTOMATIC_DEBIT' } as const;

test.each<[string, Partial<Statement>, string]>([
  ['debt counts more than anything', { inDebt: true, statementDate: inDays(5) }, 'IN_DEBT'],
  ['the closing day is still open', { statementDate: inDays(0) }, 'NO_CLOSED_YET'],
  ['the day after it is not', { statementDate: inDays(-1) }, 'PAID_AVAILABLE'],
  ['without a closing date nothing has closed', { statementDate: undefined }, 'NO_CLOSED_YET'],
  ['nothing was bought', { totalToPay: 0, totalPaid: 500 }, 'NO_CONSUMPTION_BEFORE_EXPIRATION'],
  ['no statement exists', { hasStatements: false }, 'NO_CONSUMPTION_BEFORE_EXPIRATION'],
  ['nothing to pay, due today', { totalToPay: 0, ...dueToday }, 'NO_CONSUMPTION_AFTER_EXPIRATION'],
  ['the due day is a day to pay', dueToday, 'PAID_AVAILABLE'],
  ['nothing was paid in time', overdue, 'NO_PAID'],
  ['exactly the minimum', { totalPaid: 1000 }, 'PAID_MINIMUN'],
  ['the minimum counts after the due date, too', { totalPaid: 1000, ...overdue }, 'PAID_MINIMUN'],
  ['exactly the total', { totalPaid: 5000, ...automatic }, 'PAID_TOTAL'],
  ['the pesos, but not the dollars', { totalPaid: 5000, dollarsDue: 20, ...automatic }, 'PAID_AVAILABLE'],
  [
    'the bank will debit those',
    { totalPaid: 5000, dollarsDue: 20, ...automatic, debitSize: 'FULL' },
    'PAID_AUTOMATIC',
  ],
  ['nor after the due date', { totalPaid: 5000, dollarsDue: 20, ...overdue }, 'INSUFICIENT_PAID_EXPIRATED'],
  ['only dollars were spent', { totalToPay: 0, dollarsDue: 20 }, 'PAID_AVAILABLE'],
  ['a cent more', { totalPaid: 5000.01 }, 'PAYMENT_GREATER_THAN_TOTAL'],
  ['a peso less than the minimum', { totalPaid: 999 }, 'INSUFICIENT_PAID'],
  ['the bank will debit it', { totalPaid: 999, ...automatic }, 'PAID_AUTOMATIC'],
  ['the debit is paused', { totalPaid: 999, ...automatic, stopDebit: true }, 'INSUFICIENT_PAID'],
  ['the debit failed', { totalPaid: 999, ...automatic, ...overdue }, 'INSUFICIENT_PAID_EXPIRATED'],
  ['nobody knows whether it is debited', { paymentType: 'UNKNOWN' }, 'LOADING'],
  ['nor whether the dollars are', { totalPaid: 5000, dollarsDue: 20, paymentType: 'UNKNOWN' }, 'LOADING'],
  ['after the due date that matters no longer', { paymentType: 'UNKNOWN', ...overdue }, 'NO_PAID'],
  ['no minimum, paid in part', { minimumToPay: 0, totalPaid: 100 }, 'LOADING'],
  ['a closing date that nobody can read', { statementDate: 'soon' }, 'LOADING'],
  ['a due date that nobody can read', { expirationDate: 'soon' }, 'LOADING'],
])('returns the right payment state: %s', (_, change, expected) => {
  expect(statementStatus({ ...closed, ...change }).paymentStatus).toBe(expected);
});

test.each([
  [4, 'MORE_THAN_THREE', false],
  [3, 'BETWEEN_TWO_AND_THREE', false],
  [1, 'BETWEEN_TWO_AND_THREE', false],
  [0, 'LAST_DAY', false],
  [-1, 'LAST_DAY', true],
])('returns the right urgency for a statement due in %s days', (days, daysToExpiration, postExpiration) => {
  const status = statementStatus({ ...closed, expirationDate: inDays(days) });
  expect(status).toMatchObject({ daysToExpiration, postExpiration });
});
