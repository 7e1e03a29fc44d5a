import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays } from '../frame/calendar.ts';
import type { Deposit } from './Deposit.ts';
import { offer } from './offer.ts';

/** Derives the deposits from a customer's movements. Those in pesos were paid out at their end, dollars are renewed. */
export function pastDeposits({ username }: Customer, { ledger, clock }: Bank): Deposit[] {
  return ledger.of(username).flatMap((account) =>
    account.movements
      .filter(({ description, amount }) => description === 'Plazo fijo' && amount < 0)
      .map(({ at, amount, reference, transactionNum }) => {
        const term = Number.parseInt(reference, 10);
        const created = at.slice(0, 10);
        const end = addDays(created, term);
        const isPeso = account.currency === 'ARS';
        return {
          ...offer(-amount, account.currency, term),
          operation: transactionNum,
          account,
          capital: -amount,
          term,
          created,
          end,
          instruction: isPeso ? 'CREDIT_ALL' : 'AUTOMATICALLY_RENEW',
          isOver: isPeso && end <= clock.today(),
        };
      }),
  );
}
