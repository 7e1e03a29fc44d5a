import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

export type ScheduledTransfers = Pick<
  ReturnType<typeof useGetScheduledTransfer>,
  'answer' | 'loading' | 'askAgain'
>;

/** The customer's scheduled transfers. How many there are is known to the whole app from then on. */
export const useGetScheduledTransfer = () =>
  useAnswer({
    about: 'scheduledTransfers',
    ask: ScheduledTransferService.getTransfers,
    keep: ({ length }) => AppActions.setScheduledTransferCount({ scheduledTransferCount: length }),
  });
