import { addDays, dayOf, momentOf } from './calendar.ts';
import type { Account, Ledger, Movement } from './Ledger.ts';

/** What happens on one account, with money from outside or for it. */
export type Event = Pick<Movement, 'amount' | 'kind' | 'description'> & { reference?: string; at: Date };

export function enter(ledger: Ledger, account: Account, { amount, at, ...leg }: Event) {
  if (amount > 0) ledger.move({ amount, to: { account, ...leg }, at });
  else if (amount < 0) ledger.move({ amount: -amount, from: { account, ...leg }, at });
}

export const inOrder = (events: readonly Event[]) =>
  events.toSorted((one, other) => one.at.getTime() - other.at.getTime());

/** Fills an account with what is known of its past, after a first deposit that it takes to end at `balance`. */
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
