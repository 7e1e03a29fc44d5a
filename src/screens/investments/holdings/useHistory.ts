import { DollarMepService } from '@/services/DollarMepService';
import { showGenericError } from '@/store/showGenericError';
import { askOptional } from '@/utils/askOptional';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';
import { useOptional } from '@/utils/useOptional';

const askHistory = () =>
  DollarMepService.getMepHistory({
    dateFrom: Formatter.substractDate(1, 'year'),
    dateTo: '',
    page: 1,
    pageSize: 10,
  });

/** Loads the customer's latest dollar movements. */
export function useHistory() {
  const { answer, loading, askAgain } = useOptional(
    useAnswer(askOptional({ about: 'history', ask: askHistory, onFailure: showGenericError })),
  );
  return { history: answer?.results, loadingHistory: loading, fetchHistory: askAgain };
}
