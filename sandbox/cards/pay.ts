import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, momentOf } from '../frame/calendar.ts';
import { type Account, hasFunds } from '../frame/Ledger.ts';
import { Refusal } from '../frame/Refusal.ts';
import {
  type Card,
  closingFrom,
  closings,
  DOLLAR,
  dueDateOf,
  owed,
  PAYMENT,
  type Payment,
  paidOf,
  statementOf,
} from './Card.ts';

/** The days after the due date until customers who have paid less than the minimum are in debt. */
const DAYS_OF_GRACE = 7;

/** Pays for a card from an account, and records the payment. `amount` is in cents of the account's currency. */
export function pay({ ledger, clock }: Bank, card: Card, account: Account, amount: number) {
  const { currency } = account;
  if (currency !== 'ARS' && currency !== 'USD') throw new Refusal(422, 'CURRENCIES_NOT_MATCH');
  const { transactionNum } = ledger.move({
    amount,
    from: { account, kind: 'payment', description: PAYMENT },
  });
  const date = clock.today();
  const payment: Payment = { cobNumber: transactionNum, date, currency, amount };
  if (currency === 'ARS') payment.covers = coverDollars(card, amount, date);
  card.payments.unshift(payment);
  if (card.inDebt) card.inDebt = owesMinimum(card, closings(card, date, 1)[0] ?? '');
}

/**
 * Splits a payment in pesos: what exceeds the pesos owed pays for dollars. What the statement asks for comes before later
 * purchases.
 */
function coverDollars(card: Card, pesos: number, today: string) {
  const { due, all } = owed(card, closings(card, today, 1)[0] ?? '', today);
  const surplus = Math.max(0, pesos - (due.ARS || (due.USD ? 0 : all.ARS)));
  const dollars = Math.min(due.USD || all.USD, Math.floor(surplus / DOLLAR));
  return { ARS: pesos - dollars * DOLLAR, USD: dollars };
}

const owesMinimum = (card: Card, statement: string) =>
  paidOf(card, statement).ARS < statementOf(card, statement).minimum;

/** Plans the automatic debit of the last statement and the check for debt after it, then the same for the next one. */
export function watchDueDates(bank: Bank, customer: Customer, card: Card) {
  const [last = ''] = closings(card, bank.clock.today(), 1);
  const due = dueDateOf(last);
  if (due >= bank.clock.today()) bank.clock.at(momentOf(due, 20), () => debit(bank, customer, card, last));
  bank.clock.at(momentOf(addDays(due, DAYS_OF_GRACE), 9), () => {
    card.inDebt = owesMinimum(card, last);
  });
  bank.clock.at(momentOf(closingFrom(card, last, 1), 9), () => watchDueDates(bank, customer, card));
}

function debit(bank: Bank, customer: Customer, card: Card, statement: string) {
  const { paymentType, debitSize } = card.howPaid;
  if (paymentType !== 'AUTOMATIC_DEBIT' || card.stoppedFor === statement) return;
  const { total, minimum } = statementOf(card, statement);
  const paid = paidOf(card, statement);
  /** Pays an amount if the account has enough. Returns whether it did. */
  const take = (currency: 'ARS' | 'USD', amount: number) => {
    const account = bank.ledger.of(customer.username).find((each) => each.currency === currency);
    if (amount <= 0 || !account || !hasFunds(account, amount)) return false;
    pay(bank, card, account, amount);
    return true;
  };
  if (debitSize === 'MINIMUM') return void take('ARS', minimum - paid.ARS);
  const pesos = Math.max(0, total.ARS - paid.ARS);
  const dollars = total.USD - paid.USD;
  // Without enough dollars, pays everything in pesos; if they don't suffice for that, pays just the pesos.
  if (take('USD', dollars) || !take('ARS', pesos + Math.max(0, dollars) * DOLLAR)) take('ARS', pesos);
}
