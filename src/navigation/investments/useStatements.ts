import { DollarMepService } from '@/services/DollarMepService';
import { showDocument } from '@/store/showDocument';
import { showGenericError } from '@/store/showGenericError';
import { useAccountIn } from '@/store/useAccountIn';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

/** Loads the monthly statements of the investment account. `years` is `undefined` until they are loaded. */
export function useStatements(onFailure: () => void) {
  const account = useAccountIn('ARS')?.account;
  const { loading: isOpening, waitFor } = useLoading();
  const { answer, loading, askAgain } = useAnswer({ ask: DollarMepService.getStatementHistory, onFailure });

  function open(date: string) {
    if (account) void showDocument(waitFor(DollarMepService.getMepSummaries(date, account)));
    else showGenericError();
  }
  return {
    years: answer,
    loading: loading || isOpening,
    hasFailed: !answer && !loading,
    askAgain,
    open,
  };
}
