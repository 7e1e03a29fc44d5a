import { DollarMepService } from '@/services/DollarMepService';
import { tellLoadFailure } from '@/store/tellLoadFailure';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';
import { useUnlessLate } from '@/utils/useUnlessLate';

const askHistory = () =>
  DollarMepService.getMepHistory({
    dateFrom: Formatter.substractDate(1, 'year'),
    dateTo: '',
    page: 1,
    pageSize: 10,
  });

/** Loads the customer's latest dollar movements, which decide whether the page shows help for beginners. */
export function useHistory({ isCovered }: { isCovered: boolean }) {
  const { answer, loading, askAgain } = useUnlessLate(
    useAnswer({ isOptional: true, ask: askHistory, onFailure: tellLoadFailure }),
    isCovered,
  );
  return { history: answer?.results, loadingHistory: loading, fetchHistory: askAgain };
}
