import type { TransferRecord } from '../../src/services/TransferService.types.ts';
import type { Account } from '../frame/Ledger.ts';
import { fromCents } from '../frame/money.ts';
import type { Destination } from './directory.ts';
import type { Reason } from './reasons.ts';

type Transfer = Pick<TransferRecord, 'token' | 'updated' | 'transactionNumber'> & {
  account: Account;
  destination: Destination;
  /** In cents. */
  amount: number;
  reason?: Reason | undefined;
  reference?: string | undefined;
  programmable?: boolean | undefined;
  /** Whether a scheduled transfer failed on its day. */
  isPending?: boolean;
};

/** Creates the entry of a transfer in the history. */
export const recordOf = ({
  account,
  destination,
  amount,
  reason,
  reference = '',
  programmable = false,
  isPending = false,
  ...rest
}: Transfer): TransferRecord => ({
  ...rest,
  status: isPending ? 'FAILED' : 'COMPLETED',
  amount: fromCents(amount),
  currency: account.currency,
  concept: reason?.shortCode ?? 'VAR',
  reference,
  programmable,
  originSubAccount: {
    accountNumber: account.number,
    alias: account.alias,
    branch: account.branch,
    cbu: account.cbu,
    currency: account.currency,
    module: 'CA',
    operationType: account.currency === 'ARS' ? '1' : '2',
    subAccountNumber: account.subAccount,
    token: account.token,
  },
  destinationSubAccount: {
    active: true,
    alias: destination.alias,
    bank: destination.bank,
    cbu: destination.cbu,
    currency: destination.currency,
    logoName: destination.logoName,
    module: destination.module,
    token: destination.cbu,
    contact: {
      documentNumber: destination.holder.cuit,
      documentType: destination.holder.personType === 'LEGAL_PERSON' ? 'CUIT' : 'CUIL',
      fullName: destination.holder.name,
    },
  },
});
