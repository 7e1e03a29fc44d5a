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
export type Payment = {
  cobNumber: string;
  date: string;
  currency: keyof Money;
  amount: number;
  /** What it pays, where pesos beyond the statement have paid dollars, too. */
  covers?: Money;
};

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
  /** The parts to come of a purchase are there already, each on the first day of its month. */
  purchases: Purchase[];
  payments: Payment[];
  howPaid: Pick<CreditCardPaymentInfo, 'paymentType'> & { debitSize?: 'FULL' | 'MINIMUM' };
  /** A change of that is under way. */
  isChanging?: boolean;
  /** The statement whose automatic debit the customer has stopped. */
  stoppedFor?: string;
  /** A cancelled card whose debt isn't paid in the app any more. */
  isClosed?: boolean;
  /** When the customer asked for it, and where it goes. */
  requestedOn?: string;
  addressType?: string;
  /** By its owner, while the bank still says that it waits for it. */
  isActivated?: boolean;
  /** Nobody was at home when it came. */
  isMissed?: boolean;
};

/** What an account says of a card's payment. */
export const PAYMENT = 'Pago de tarjeta de crédito';
const DAYS_TO_PAY = 14;
/** In pesos. */
export const DOLLAR = 1465;

export function sumOf(items: readonly { currency: keyof Money; amount: number }[]): Money {
  const sum = { ARS: 0, USD: 0 };
  for (const { currency, amount } of items) sum[currency] += amount;
  return sum;
}

const monthsOf = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7));

/** The closing days up to a day, the latest first. */
export function closings({ closingDay }: Card, today: string, count: number): string[] {
  const months = monthsOf(today) - monthsOf(closingDay);
  const last = addMonths(closingDay, months) <= today ? months : months - 1;
  return Array.from({ length: count }, (_, index) => addMonths(closingDay, last - index));
}

/** The last closing day that is over. Until then its statement is open, and takes what is bought on that day, too. */
export const lastClosed = (card: Card, today: string) => closings(card, addDays(today, -1), 1)[0] ?? '';

/** The closing days that have a statement: there is none from before the card was asked for. */
export const statementDays = (card: Card, today: string) =>
  closings(card, lastClosed(card, today), 12).filter((closing) => closing >= (card.requestedOn ?? ''));

/** The closing so many months after another; not a month after it, where the months are of different length. */
export const closingFrom = ({ closingDay }: Card, closing: string, months: number) =>
  addMonths(closingDay, monthsOf(closing) - monthsOf(closingDay) + months);

export const dueDateOf = (closing: string) => addDays(closing, DAYS_TO_PAY);

const coveredBy = (payments: readonly Payment[]) =>
  sumOf(
    payments.flatMap((payment) => {
      const { covers } = payment;
      return covers
        ? (['ARS', 'USD'] as const).map((currency) => ({ currency, amount: covers[currency] }))
        : payment;
    }),
  );

/** What was paid from one closing until the next. */
export function paidAfter(card: Card, closing: string) {
  const next = closingFrom(card, closing, 1);
  return card.payments.filter(({ date }) => date >= closing && date < next);
}

/** What of a statement is paid. */
export const paidOf = (card: Card, closing: string) => coveredBy(paidAfter(card, closing));

/** What was bought after a closing and until a day, the latest first. */
export const boughtBetween = ({ purchases }: Card, closing: string, until: string) =>
  purchases
    .filter(({ date }) => date > closing && date <= until)
    .sort((one, other) => other.date.localeCompare(one.date));

/** What a statement asks for: all that was ever bought, less all that was paid before it. */
export function statementOf(card: Card, closing: string) {
  const bought = sumOf(card.purchases.filter(({ date }) => date <= closing));
  const paid = coveredBy(card.payments.filter(({ date }) => date < closing));
  const balance = { ARS: bought.ARS - paid.ARS, USD: bought.USD - paid.USD };
  const total = { ARS: Math.max(0, balance.ARS), USD: Math.max(0, balance.USD) };
  const purchases = boughtBetween(card, closingFrom(card, closing, -1), closing);
  return { purchases, balance, total, minimum: Math.ceil(total.ARS * 0.08) };
}

const amount = (cents: number, currency: keyof Money): BankAmount => ({ value: cents / 100, currency });
const both = ({ ARS, USD }: Money) => [amount(ARS, 'ARS'), amount(USD, 'USD')];

/**
 * What is paid of a statement, and owed in all; and what there is to pay now: the rest of the statement or, once that
 * is paid, everything.
 */
export function owed(card: Card, last: string, today: string): Record<'paid' | 'all' | 'now', Money> {
  const running = sumOf(boughtBetween(card, last, today));
  const paid = paidOf(card, last);
  const { balance } = statementOf(card, last);
  const rest = { ARS: balance.ARS - paid.ARS, USD: balance.USD - paid.USD };
  const all = { ARS: Math.max(0, rest.ARS + running.ARS), USD: Math.max(0, rest.USD + running.USD) };
  const now = { ARS: rest.ARS > 0 ? rest.ARS : all.ARS, USD: rest.USD > 0 ? rest.USD : all.USD };
  return { paid, all, now };
}

/** "**** ****** *1234" */
export const maskOf = ({ number }: Card) => `**** ****** *${number.slice(-4)}`;

/** What is only offered, or waited for, is no card yet: it has neither name nor number. */
const NO_CARD: BankCreditCard['status'][] = ['AVAILABLE', 'WAITING_LIST_OFFER', 'IN_WAITING_LIST'];

/** The card as the app reads it. */
export function entryOf(card: Card, today: string): BankCreditCard {
  const { token, status, segment, inDebt, limit, expirationDate } = card;
  const isCard = !NO_CARD.includes(status);
  const common = { token: isCard ? token : '', status, segment, inDebt, limit: amount(limit, 'ARS') };
  if (!isCard || status === 'IN_PROGRESS') return { ...common, hasStatements: false, limits: [] };
  const names = { mask: maskOf(card), expirationDate };
  if (status === 'PENDING_ACTIVATION') return { ...common, hasStatements: false, limits: [], detail: names };

  const [last = today] = closings(card, today, 1);
  const next = closingFrom(card, last, 1);
  const { total, minimum } = statementOf(card, last);
  const { paid, all, now } = owed(card, last, today);
  const consumed = sumOf(boughtBetween(card, lastClosed(card, today), today));
  const toCome = sumOf(card.purchases.filter(({ date }) => date > today));
  const used = all.ARS + all.USD * DOLLAR + toCome.ARS;
  const available = Math.max(0, limit - used);
  return {
    ...common,
    hasStatements: statementDays(card, today).length > 0,
    paymentAllowed: !card.isClosed,
    limits: [limit, limit * 2, available, Math.max(0, limit * 2 - used)].map((cents) => ({
      amount: { value: cents / 100 },
    })),
    detail: {
      ...names,
      // Each is the next one to come, and today still counts.
      finishDate: last === today ? last : next,
      dueDate: dueDateOf(last) >= today ? dueDateOf(last) : dueDateOf(next),
      lastFinishDate: last,
      lastDueDate: dueDateOf(last),
      period: last,
      totalToPay: amount(total.ARS, 'ARS'),
      totalPaid: amount(paid.ARS, 'ARS'),
      totalToPayUsd: amount(total.USD, 'USD'),
      totalPaidUsd: amount(paid.USD, 'USD'),
      availableAmount: amount(available, 'ARS'),
      minimumToPay: amount(minimum, 'ARS'),
      totalsToPay: both(now),
      consumptions: both(consumed),
    },
  };
}
