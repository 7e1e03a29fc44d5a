import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { addMonths, momentOf } from '../frame/calendar.ts';
import type { Account } from '../frame/Ledger.ts';
import { Refusal } from '../frame/Refusal.ts';
import { type Card, closings, dueDateOf, owed, statementOf } from './Card.ts';

/** Takes the money, in cents of the account's currency, and writes the payment down. */
export function pay({ ledger, clock }: Bank, card: Card, account: Account, amount: number) {
  const { currency } = account;
  if (currency !== 'ARS' && currency !== 'USD') throw new Refusal(422, 'CURRENCIES_NOT_MATCH');
  const { transactionNum } = ledger.move({
    amount,
    from: { account, kind: 'payment', description: 'Pago de tarjeta de crédito' },
  });
  const date = clock.today();
  card.payments.unshift({ cobNumber: transactionNum, date, currency, amount });
}

/** On each due day the automatic debit pays, and who has paid less than the minimum is in debt. */
export function watchDueDates(bank: Bank, customer: Customer, card: Card) {
  const [last = ''] = closings(card, bank.clock.today(), 1);
  const { total, minimum } = statementOf(card, last);
  bank.clock.at(momentOf(dueDateOf(last), 20), () => {
    const { paymentType, debitSize } = card.howPaid;
    const missing = (debitSize === 'MINIMUM' ? minimum : total.ARS) - owed(card, last).paid.ARS;
    const account = bank.ledger.find({ owner: customer.username, currency: 'ARS' });
    const isDebited = paymentType === 'AUTOMATIC_DEBIT' && card.stoppedFor !== last;
    if (isDebited && missing > 0 && account.balance >= missing) pay(bank, card, account, missing);
    card.inDebt = owed(card, last).paid.ARS < minimum;
    bank.clock.at(momentOf(addMonths(last, 1), 9), () => watchDueDates(bank, customer, card));
  });
}
