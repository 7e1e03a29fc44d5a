import { useEffect } from 'react';

import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

import { countScheduled } from '../scheduledLimit';

export type ScheduledTransfers = Pick<
  ReturnType<typeof useGetScheduledTransfer>,
  'answer' | 'loading' | 'askAgain'
>;

/**
 * Loads the customer's scheduled transfers, and stores for the whole app how many are still to be made. That is 0 while
 * they load and after a failure, so that nobody is refused another one because of an old number: the bank has the last
 * word.
 */
export function useGetScheduledTransfer() {
  const transfers = useAnswer({ isOptional: true, ask: ScheduledTransferService.getTransfers });
  const isKnown = !transfers.loading && !transfers.hasFailed;
  const scheduledTransferCount = isKnown ? countScheduled(transfers.answer) : 0;
  useEffect(() => {
    AppActions.setScheduledTransferCount({ scheduledTransferCount });
  }, [scheduledTransferCount]);
  return transfers;
}
