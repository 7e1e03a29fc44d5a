import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

/** The customer's scheduled transfers, asked again with every new `version`. None while they can't be had. */
export function useGetScheduledTransfer(version?: unknown) {
  const { answer: response = [], loading } = useAnswer({
    about: 'scheduledTransfers',
    version,
    ask: ScheduledTransferService.getTransfers,
    onFailure: noop,
  });
  return { response, loading };
}
