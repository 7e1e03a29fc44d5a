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
  dollarsPaid: 0,
  inDebt: false,
  paymentType: 'MANUAL',
  debitSize: 'MINIMUM',
  stopDebit: false,
};
const dueToday = { expirationDate: inDays(0) };
const overdue = { expirationDate: inDays(-1) };
const automatic = { paymentType: 'AUTOMATIC_DEBIT' } as const;
const unknown = { paymentType: 'UNKNOWN' } as const;

test.each<[string, Partial<Statement>, string]>([
  ['of a customer in debt counts as debt', { inDebt: true, statementDate: inDays(5) }, 'IN_DEBT'],
  ['is still open on its closing day', { statementDate: inDays(0) }, 'NO_CLOSED_YET'],
  ['can be paid from the day after its closing day', { statementDate: inDays(-1) }, 'PAID_AVAILABLE'],
  ['without a closing date is still open', { statementDate: undefined }, 'NO_CLOSED_YET'],
  ['of 0 has nothing to pay', { totalToPay: 0, totalPaid: 500 }, 'NO_CONSUMPTION_BEFORE_EXPIRATION'],
  ['that doesn’t exist has nothing to pay', { hasStatements: false }, 'NO_CONSUMPTION_BEFORE_EXPIRATION'],
  ['of 0 expires on its due date', { totalToPay: 0, ...dueToday }, 'NO_CONSUMPTION_AFTER_EXPIRATION'],
  ['can still be paid on its due date', dueToday, 'PAID_AVAILABLE'],
  ['without any payment counts as unpaid after its due date', overdue, 'NO_PAID'],
  ['with exactly the minimum paid says so', { totalPaid: 1000 }, 'PAID_MINIMUN'],
  ['with the minimum paid says so after its due date, too', { totalPaid: 1000, ...overdue }, 'PAID_MINIMUN'],
  [
    'with the minimum paid has no state until its due date while the payment method is unknown',
    { totalPaid: 1000, ...unknown, ...dueToday },
    'LOADING',
  ],
  [
    'with the minimum paid says so after its due date, though the payment method is unknown',
    { totalPaid: 1000, ...unknown, ...overdue },
    'PAID_MINIMUN',
  ],
  [
    'with the minimum paid says so if the debit is paused, though the payment method is unknown',
    { totalPaid: 1000, ...unknown, stopDebit: true },
    'PAID_MINIMUN',
  ],
  ['with exactly the total paid says so', { totalPaid: 5000, ...automatic }, 'PAID_TOTAL'],
  ['with unpaid dollars has to be paid', { totalPaid: 5000, dollarsDue: 20, ...automatic }, 'PAID_AVAILABLE'],
  [
    'with unpaid dollars is left to an automatic debit of the total',
    { totalPaid: 5000, dollarsDue: 20, ...automatic, debitSize: 'FULL' },
    'PAID_AUTOMATIC',
  ],
  [
    'with unpaid dollars counts as underpaid after its due date',
    { totalPaid: 5000, dollarsDue: 20, ...overdue },
    'INSUFICIENT_PAID_EXPIRATED',
  ],
  ['with only dollars can be paid', { totalToPay: 0, dollarsDue: 20 }, 'PAID_AVAILABLE'],
  [
    'with only dollars counts as unpaid after its due date',
    { totalToPay: 0, dollarsDue: 20, ...overdue },
    'NO_PAID',
  ],
  [
    'with only dollars, some of them paid, counts as underpaid after its due date',
    { totalToPay: 0, dollarsDue: 20, dollarsPaid: 5, ...overdue },
    'INSUFICIENT_PAID_EXPIRATED',
  ],
  [
    'with unpaid dollars has to be paid, even after a cent too much in pesos',
    { totalPaid: 5000.01, dollarsDue: 20 },
    'PAID_AVAILABLE',
  ],
  [
    'whose dollars were paid in pesos says so, though the bank counts no dollars as paid',
    { totalPaid: 25_000, dollarsDue: 20, ...overdue },
    'PAYMENT_GREATER_THAN_TOTAL',
  ],
  ['with a cent too much paid says so', { totalPaid: 5000.01 }, 'PAYMENT_GREATER_THAN_TOTAL'],
  ['with a peso less than the minimum paid is underpaid', { totalPaid: 999 }, 'INSUFICIENT_PAID'],
  ['that is underpaid is left to the automatic debit', { totalPaid: 999, ...automatic }, 'PAID_AUTOMATIC'],
  [
    'that is underpaid isn’t left to a debit that is paused',
    { totalPaid: 999, ...automatic, stopDebit: true },
    'INSUFICIENT_PAID',
  ],
  [
    'that is underpaid after its due date isn’t left to the automatic debit',
    { totalPaid: 999, ...automatic, ...overdue },
    'INSUFICIENT_PAID_EXPIRATED',
  ],
  ['has no state while it is unknown whether the bank will debit it', unknown, 'LOADING'],
  [
    'has no state while it is unknown whether the bank will debit its dollars',
    { totalPaid: 5000, dollarsDue: 20, ...unknown },
    'LOADING',
  ],
  ['is unpaid after its due date, debited or not', { ...unknown, ...overdue }, 'NO_PAID'],
  ['without a minimum has no state once it is paid in part', { minimumToPay: 0, totalPaid: 100 }, 'LOADING'],
  [
    'without a minimum has to be paid by customers who have paused the debit',
    { minimumToPay: 0, totalPaid: 100, ...automatic, stopDebit: true },
    'PAID_AVAILABLE',
  ],
  ['whose closing date can’t be parsed has no state', { statementDate: 'soon' }, 'LOADING'],
  ['whose due date can’t be parsed has no state', { expirationDate: 'soon' }, 'LOADING'],
])('a statement %s', (_, change, expected) => {
  expect(statementStatus({ ...closed, ...change }).paymentStatus).toBe(expected);
});

test.each([
  [4, 'MORE_THAN_THREE', false],
  [3, 'BETWEEN_TWO_AND_THREE', false],
  [1, 'BETWEEN_TWO_AND_THREE', false],
  [0, 'LAST_DAY', false],
  [-1, 'LAST_DAY', true],
])('a statement due in %s days is %s (overdue: %s)', (days, daysToExpiration, postExpiration) => {
  const status = statementStatus({ ...closed, expirationDate: inDays(days) });
  expect(status).toMatchObject({ daysToExpiration, postExpiration });
});
