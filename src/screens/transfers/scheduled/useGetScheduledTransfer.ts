import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { useAnswer } from '@/utils/useAnswer';

/** The customer's scheduled transfers, asked again with every new `version`. None while they can't be had. */
export function useGetScheduledTransfer(version?: unknown) {
  const { answer: response = [], loading } = useAnswer({
    about: 'scheduledTransfers',
    version,
    ask: ScheduledTransferService.getTransfers,
  });
  return { response, loading };
}
