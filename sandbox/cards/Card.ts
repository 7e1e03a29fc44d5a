import type {
  BankAmount,
  BankCreditCard,
  CreditCardPaymentInfo,
} from '../../src/services/CreditCardsService.types.ts';
import { addDays, addMonths } from '../frame/calendar.ts';

/** In cents, as every amount of the bank. */
type Money = { ARS: number; USD: number };

export type Purchase = {
  date: string;
  ticket: string;
  establishment: string;
  currency: keyof Money;
  amount: number;
};
export type Payment = { cobNumber: string; date: string; currency: keyof Money; amount: number };

export type Card = {
  token: string;
  number: string;
  expirationDate: string;
  segment: BankCreditCard['segment'];
  status: BankCreditCard['status'];
  /** In pesos, and what one peso of dollars counts against it. */
  limit: number;
  inDebt: boolean;
  /** A day on which a statement closed. Others close on the same day of their months. */
  closingDay: string;
  purchases: Purchase[];
  payments: Payment[];
  howPaid: Pick<CreditCardPaymentInfo, 'paymentType'> & { debitSize?: 'FULL' | 'MINIMUM' };
  /** A change of that is under way. */
  isChanging?: boolean;
  /** The statement whose automatic debit the customer has stopped. */
  stoppedFor?: string;
  /** When the customer asked for it, and where it goes. */
  requestedOn?: string;
  addressType?: string;
};

const DAYS_TO_PAY = 14;
const DOLLAR = 1465;

export function sumOf(items: readonly { currency: keyof Money; amount: number }[]): Money {
  const sum = { ARS: 0, USD: 0 };
  for (const { currency, amount } of items) sum[currency] += amount;
  return sum;
}

/** The closing days up to a day, the latest first. */
export function closings(card: Card, today: string, count: number): string[] {
  let next = 1;
  while (addMonths(card.closingDay, next) <= today) next += 1;
  return Array.from({ length: count }, (_, index) => addMonths(card.closingDay, next - 1 - index));
}

export const dueDateOf = (closing: string) => addDays(closing, DAYS_TO_PAY);

const between = <Item extends { date: string }>(items: readonly Item[], after: string, until = '9') =>
  items.filter(({ date }) => date > after && date <= until);

/** What a statement asks for. */
export function statementOf(card: Card, closing: string) {
  const purchases = between(card.purchases, addMonths(closing, -1), closing);
  const total = sumOf(purchases);
  return { purchases, total, minimum: Math.ceil(total.ARS * 0.08) };
}

const amount = (cents: number, currency: keyof Money): BankAmount => ({ value: cents / 100, currency });
const both = ({ ARS, USD }: Money) => [amount(ARS, 'ARS'), amount(USD, 'USD')];

/** What was bought since a statement, paid of it, and is owed in all. */
export function owed(card: Card, last: string): { running: Money; all: Money; paid: Money } {
  const running = sumOf(between(card.purchases, last));
  const paid = sumOf(between(card.payments, last));
  const { total } = statementOf(card, last);
  const all = { ARS: total.ARS + running.ARS - paid.ARS, USD: total.USD + running.USD - paid.USD };
  return { running, all, paid };
}

/** "**** ****** *1234" */
export const maskOf = ({ number }: Card) => `**** ****** *${number.slice(-4)}`;

/** The card as the app reads it. */
export function entryOf(card: Card, today: string): BankCreditCard {
  const { token, status, segment, inDebt, limit, expirationDate } = card;
  const common = { token, status, segment, inDebt, limit: amount(limit, 'ARS') };
  if (status === 'AVAILABLE' || status === 'IN_PROGRESS')
    return { ...common, hasStatements: false, limits: [] };
  const names = { mask: maskOf(card), expirationDate };
  if (status === 'PENDING_ACTIVATION') return { ...common, hasStatements: false, limits: [], detail: names };

  const [last = today] = closings(card, today, 1);
  const { total, minimum } = statementOf(card, last);
  const { running, all, paid } = owed(card, last);
  const available = Math.max(0, limit - all.ARS - all.USD * DOLLAR);
  return {
    ...common,
    hasStatements: true,
    paymentAllowed: true,
    limits: [limit, limit * 2, available, available + limit].map((cents) => ({
      amount: { value: cents / 100 },
    })),
    detail: {
      ...names,
      finishDate: addMonths(last, 1),
      dueDate: dueDateOf(addMonths(last, 1)),
      lastFinishDate: last,
      lastDueDate: dueDateOf(last),
      period: last,
      totalToPay: amount(total.ARS, 'ARS'),
      totalPaid: amount(paid.ARS, 'ARS'),
      totalToPayUsd: amount(total.USD, 'USD'),
      totalPaidUsd: amount(paid.USD, 'USD'),
      availableAmount: amount(available, 'ARS'),
      minimumToPay: amount(minimum, 'ARS'),
      totalsToPay: both(all),
      consumptions: both(running),
    },
  };
}
