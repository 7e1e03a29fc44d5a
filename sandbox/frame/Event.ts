import { addDays, dayOf, momentOf } from './calendar.ts';
import type { Account, Ledger, Movement } from './Ledger.ts';

/** A movement between one account and the outside of the bank. `amount` is negative when the account pays. */
export type Event = Pick<Movement, 'amount' | 'kind' | 'description'> & { reference?: string; at: Date };

export function enter(ledger: Ledger, account: Account, { amount, at, ...leg }: Event) {
  if (amount > 0) ledger.move({ amount, to: { account, ...leg }, at });
  else if (amount < 0) ledger.move({ amount: -amount, from: { account, ...leg }, at });
}

export const inOrder = (events: readonly Event[]) =>
  events.toSorted((one, other) => one.at.getTime() - other.at.getTime());

/** Books an account's past, after a first deposit of the size that lets the account end at `balance`. */
export function remember(
  ledger: Ledger,
  account: Account,
  balance: number,
  past: readonly Event[],
  now: Date,
) {
  const events = inOrder(past);
  const [first] = events;
  const deposit = {
    amount: past.reduce((left, { amount }) => left - amount, balance),
    kind: 'deposit',
    description: 'Depósito inicial',
    at: first ? momentOf(addDays(dayOf(first.at), -1), 9) : now,
  } as const;
  for (const event of [deposit, ...events]) enter(ledger, account, event);
}
