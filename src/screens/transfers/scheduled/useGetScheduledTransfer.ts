import { useEffect } from 'react';

import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

export type ScheduledTransfers = Pick<
  ReturnType<typeof useGetScheduledTransfer>,
  'answer' | 'loading' | 'askAgain'
>;

/**
 * Loads the customer's scheduled transfers, and stores their number for the whole app. It is 0 while they load and after
 * a failure, so that nobody is refused another one because of an old number: the bank has the last word.
 */
export function useGetScheduledTransfer() {
  const transfers = useAnswer({ about: 'scheduledTransfers', ask: ScheduledTransferService.getTransfers });
  const isKnown = !transfers.loading && !transfers.hasFailed;
  const scheduledTransferCount = (isKnown && transfers.answer?.length) || 0;
  useEffect(() => {
    AppActions.setScheduledTransferCount({ scheduledTransferCount });
  }, [scheduledTransferCount]);
  return transfers;
}
