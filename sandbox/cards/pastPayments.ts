import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { momentOf } from '../frame/calendar.ts';
import type { Event } from '../frame/Event.ts';
import type { Account } from '../frame/Ledger.ts';
import { type Card, PAYMENT, type Payment } from './Card.ts';

/** Returns the movements that card payments in one currency cause on the account. */
export const paymentsFrom = (currency: Account['currency'], cards: readonly Card[]): Event[] =>
  cards
    .flatMap(({ payments }) => payments.filter((payment) => payment.currency === currency))
    .map(({ amount, date }) => ({
      amount: -amount,
      kind: 'payment',
      description: PAYMENT,
      at: momentOf(date, 11),
    }));

/** Returns the card payments, the newest first. Reads them from the accounts' movements, which have their numbers. */
export const pastPayments = ({ username }: Customer, { ledger }: Bank): Payment[] =>
  ledger
    .of(username)
    .flatMap(({ currency, movements }) =>
      movements.flatMap(({ description, transactionNum, at, amount }): Payment[] =>
        description === PAYMENT && currency !== 'EUR'
          ? [{ cobNumber: transactionNum, date: at.slice(0, 10), currency, amount: -amount }]
          : [],
      ),
    )
    .sort((one, other) => other.date.localeCompare(one.date));
