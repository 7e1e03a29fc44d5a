import type { BankCreditCard, CreditCardModel } from '@/services/CreditCardsService.types';
import { creditCardOf } from '@/services/creditCards/creditCardOf';
import { bankToday } from '@/utils/bankToday';

import { statementOf } from './statementOf';
import { statementStatus } from './statementStatus';

const inDays = (days: number) => bankToday().add(days, 'day').format('YYYY-MM-DD');
const card = {
  hasStatements: true,
  detail: { lastFinishDate: inDays(-5), lastDueDate: inDays(9), totalToPay: { value: 5000 } },
} as BankCreditCard;

const debit = {
  paymentType: 'AUTOMATIC_DEBIT',
  automaticDebit: { debitSize: 'FULL' },
  status: 'OK',
} as const;
const changing = { status: 'IN_PROGESS' };

test.each<[string, CreditCardModel['paymentInfo'], boolean, [status: string, isPaused: boolean]]>([
  ['is left to the automatic debit', debit, false, ['PAID_AUTOMATIC', false]],
  [
    'has to be paid after a pause of the debit',
    { ...debit, stopDebit: true },
    false,
    ['PAID_AVAILABLE', true],
  ],
  ['has to be paid after a pause that the bank doesn’t report yet', debit, true, ['PAID_AVAILABLE', true]],
  ['has no state while the payment method is unknown', undefined, false, ['LOADING', false]],
  ['has no state while the payment method is being changed', changing, false, ['LOADING', false]],
  [
    'has to be paid after a pause, though the payment method is being changed',
    { ...changing, stopDebit: true },
    false,
    ['PAID_AVAILABLE', true],
  ],
  [
    'is no longer paused once the customer has changed to manual payment',
    { paymentType: 'MANUAL', stopDebit: true, status: 'OK' },
    true,
    ['PAID_AVAILABLE', false],
  ],
])('a statement %s', (_, paymentInfo, hasPausedDebit, expected) => {
  const statement = statementOf(creditCardOf(card, paymentInfo), { hasPausedDebit });
  expect([statementStatus(statement).paymentStatus, statement.stopDebit]).toEqual(expected);
});
