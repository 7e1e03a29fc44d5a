import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferDestination } from '@/services/TransferService.types';

import type { TransferDraft } from '../TransferStackParams';

/** A transfer that the customer's account of the same currency pays. */
export const draftTo = (
  destination: TransferDestination,
  accounts: readonly SavingAccount[],
  scheduledTransfer = false,
): TransferDraft => ({
  destination,
  originAccount: accounts.find(({ currency }) => currency === destination.currency),
  scheduledTransfer,
});
