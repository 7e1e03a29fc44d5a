import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

export type ScheduledTransfers = Pick<
  ReturnType<typeof useGetScheduledTransfer>,
  'answer' | 'loading' | 'askAgain'
>;

/** Loads the customer's scheduled transfers, and stores their number for the whole app. */
export const useGetScheduledTransfer = () =>
  useAnswer({
    about: 'scheduledTransfers',
    ask: ScheduledTransferService.getTransfers,
    keep: ({ length }) => AppActions.setScheduledTransferCount({ scheduledTransferCount: length }),
  });
