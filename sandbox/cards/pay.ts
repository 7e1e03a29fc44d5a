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
  PAYMENT,
  type Payment,
  paidOf,
  statementOf,
} from './Card.ts';

/** So long after the due date, who has paid less than the minimum is in debt. */
const DAYS_OF_GRACE = 7;

/** Takes the money, in cents of the account's currency, and writes the payment down. */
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

/** Pesos beyond those of the statement pay its dollars, at the day's price. */
function coverDollars(card: Card, pesos: number, today: string) {
  const [last = ''] = closings(card, today, 1);
  const { total } = statementOf(card, last);
  const paid = paidOf(card, last);
  const surplus = Math.max(0, pesos - Math.max(0, total.ARS - paid.ARS));
  const dollars = Math.min(Math.max(0, total.USD - paid.USD), Math.floor(surplus / DOLLAR));
  return { ARS: pesos - dollars * DOLLAR, USD: dollars };
}

const owesMinimum = (card: Card, statement: string) =>
  paidOf(card, statement).ARS < statementOf(card, statement).minimum;

/** From a statement to the next: the automatic debit pays on the due day, and somebody may fall into debt. */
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
  /** Whether there was enough for it. */
  const take = (currency: 'ARS' | 'USD', amount: number) => {
    const account = bank.ledger.of(customer.username).find((each) => each.currency === currency);
    if (amount <= 0 || !account || !hasFunds(account, amount)) return false;
    pay(bank, card, account, amount);
    return true;
  };
  if (debitSize === 'MINIMUM') return void take('ARS', minimum - paid.ARS);
  const pesos = Math.max(0, total.ARS - paid.ARS);
  const dollars = total.USD - paid.USD;
  // Dollars that the customer hasn't got are paid in pesos, where there are enough for both.
  if (take('USD', dollars) || !take('ARS', pesos + Math.max(0, dollars) * DOLLAR)) take('ARS', pesos);
}
