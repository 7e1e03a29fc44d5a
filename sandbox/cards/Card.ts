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
  /** What the payment covers in each currency, if surplus pesos have paid for dollars, too. */
  covers?: Money;
};

export type Card = {
  token: string;
  number: string;
  expirationDate: string;
  segment: BankCreditCard['segment'];
  status: BankCreditCard['status'];
  /** The credit limit, in cents of pesos. */
  limit: number;
  inDebt: boolean;
  /** The date on which a statement closed. All others close on the same day of their month. */
  closingDay: string;
  /** Includes installments to come, each dated on the first day after a closing. */
  purchases: Purchase[];
  payments: Payment[];
  howPaid: Pick<CreditCardPaymentInfo, 'paymentType'> & { debitSize?: 'FULL' | 'MINIMUM' };
  /** What the customer has changed `howPaid` to, until the bank has processed the change. */
  nextHowPaid?: Card['howPaid'];
  /** The closing day of the statement whose automatic debit the customer has stopped. */
  stoppedFor?: string;
  /** Whether the card is cancelled, and its debt can't be paid in the app any more. */
  isClosed?: boolean;
  /** When the customer requested the card. `addressType` is the address for its delivery. */
  requestedOn?: string;
  addressType?: string;
  /** Whether the customer has activated the card, which its `status` shows only later. */
  isActivated?: boolean;
  /** Whether the delivery failed because nobody was at home. */
  isMissed?: boolean;
};

/** The description of card payments among an account's movements. */
export const PAYMENT = 'Pago de tarjeta de crédito';
const DAYS_TO_PAY = 14;
/** The price of a dollar in pesos. */
export const DOLLAR = 1465;

export function sumOf(items: readonly { currency: keyof Money; amount: number }[]): Money {
  const sum = { ARS: 0, USD: 0 };
  for (const { currency, amount } of items) sum[currency] += amount;
  return sum;
}

const monthsOf = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7));

/** Returns the last `count` closing days up to today, the latest first. */
export function closings({ closingDay }: Card, today: string, count: number): string[] {
  const months = monthsOf(today) - monthsOf(closingDay);
  const last = addMonths(closingDay, months) <= today ? months : months - 1;
  return Array.from({ length: count }, (_, index) => addMonths(closingDay, last - index));
}

/** Returns the last closing day before today: on the day itself, the statement is still open for purchases. */
export const lastClosed = (card: Card, today: string) => closings(card, addDays(today, -1), 1)[0] ?? '';

/** Returns the closing days of the last twelve statements. There are none from before the card was requested. */
export const statementDays = (card: Card, today: string) =>
  closings(card, lastClosed(card, today), 12).filter((closing) => closing >= (card.requestedOn ?? ''));

/** Returns the closing day `months` after another. Counts from `closingDay`, so that a 31st isn't lost in February. */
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

/** Returns the payments from one closing day until the next. */
export function paidAfter(card: Card, closing: string) {
  const next = closingFrom(card, closing, 1);
  return card.payments.filter(({ date }) => date >= closing && date < next);
}

/** Returns how much of a statement is paid. */
export const paidOf = (card: Card, closing: string) => coveredBy(paidAfter(card, closing));

/** Returns the purchases after a closing day and up to another day, the latest first. */
export const boughtBetween = ({ purchases }: Card, closing: string, until: string) =>
  purchases
    .filter(({ date }) => date > closing && date <= until)
    .sort((one, other) => other.date.localeCompare(one.date));

/** Computes a statement: all purchases up to its closing day, minus all payments before it. */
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

/** Returns what is `due` of a statement, and what the customer owes in `all`, with the purchases after it. */
export function owed(card: Card, last: string, today: string): Record<'due' | 'all', Money> {
  const running = sumOf(boughtBetween(card, last, today));
  const paid = paidOf(card, last);
  const { balance } = statementOf(card, last);
  const rest = { ARS: balance.ARS - paid.ARS, USD: balance.USD - paid.USD };
  return {
    due: { ARS: Math.max(0, rest.ARS), USD: Math.max(0, rest.USD) },
    all: { ARS: Math.max(0, rest.ARS + running.ARS), USD: Math.max(0, rest.USD + running.USD) },
  };
}

/** "**** ****** *1234" */
export const maskOf = ({ number }: Card) => `**** ****** *${number.slice(-4)}`;

/** The statuses of cards that don't exist yet: the bank offers them, or has a waiting list for them. */
const NO_CARD: BankCreditCard['status'][] = ['AVAILABLE', 'WAITING_LIST_OFFER', 'IN_WAITING_LIST'];

/** Converts a card to the format that the app reads. */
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
  const paid = paidOf(card, last);
  const { due, all } = owed(card, last, today);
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
      // `finishDate` and `dueDate` are the next ones to come, which may be today.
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
      // The rest of the statement or, once that is paid, everything.
      totalsToPay: both({ ARS: due.ARS || all.ARS, USD: due.USD || all.USD }),
      consumptions: both(consumed),
    },
  };
}
