import type { TransferDestination } from '@/services/TransferService.types';
import { accountIn } from '@/store/accountIn';
import { storedApp } from '@/store/appSlice';

import type { TransferDraft } from '../TransferStackParams';

/** Returns the draft of a transfer, paid by the customer's account in the destination's currency. */
export const draftTo = (destination: TransferDestination, scheduledTransfer = false): TransferDraft => ({
  destination,
  originAccount: accountIn(destination.currency, storedApp().accounts),
  scheduledTransfer,
});
