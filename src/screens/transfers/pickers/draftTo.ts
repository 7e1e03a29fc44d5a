import type { TransferDestination } from '@/services/TransferService.types';
import { accountIn } from '@/store/accountIn';
import { storeHolder } from '@/store/storeHolder';

import type { TransferDraft } from '../TransferStackParams';

/** A transfer that the customer's account of the same currency pays. */
export const draftTo = (destination: TransferDestination, scheduledTransfer = false): TransferDraft => ({
  destination,
  originAccount: accountIn(destination.currency, storeHolder.current?.getState().app.accounts),
  scheduledTransfer,
});
