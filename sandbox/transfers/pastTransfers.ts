import { createHash } from 'node:crypto';

import type { TransferRecord } from '../../src/services/TransferService.types.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { directory } from './directory.ts';
import { recordOf } from './recordOf.ts';

/** Derives the past transfers from a customer's movements. Skips those whose receiver isn't in the directory. */
export function pastTransfers(bank: Bank, { username, cuil }: Customer): TransferRecord[] {
  const receiverOf = (name: string, currency: string) =>
    directory.find(
      (known) =>
        known.currency === currency &&
        (name === 'Cuenta propia'
          ? known.holder.cuit === cuil
          : known.holder.name.startsWith(name.toUpperCase())),
    );

  return bank.ledger
    .of(username)
    .flatMap((account) =>
      account.movements.flatMap((movement) => {
        const destination =
          movement.kind === 'transferOut' && receiverOf(movement.reference, account.currency);
        if (!destination) return [];
        return recordOf({
          token: createHash('sha256').update(`${account.cbu} ${movement.transactionNum}`).digest('hex'),
          account,
          destination,
          amount: -movement.amount,
          updated: movement.at,
          transactionNumber: movement.transactionNum,
        });
      }),
    )
    .sort((one, other) => (one.updated < other.updated ? -1 : 1));
}
