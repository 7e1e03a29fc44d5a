import { DollarMepService } from '@/services/DollarMepService';
import { showGenericError } from '@/store/showGenericError';
import { useAccountIn } from '@/store/useAccountIn';
import { openPdf } from '@/utils/openPdf';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

const openStatement = async (date: string, account: string) =>
  openPdf(await DollarMepService.getMepSummaries(date, account));

/** Loads the monthly statements of the investment account. `years` is `undefined` until they are loaded. */
export function useStatements(onFailure: () => void) {
  const account = useAccountIn('ARS')?.account;
  const { loading: isOpening, waitFor } = useLoading();
  const { answer, loading, askAgain } = useAnswer({
    about: 'statements',
    ask: DollarMepService.getStatementHistory,
    onFailure,
  });

  async function open(date: string) {
    if (account) await waitFor(openStatement(date, account).catch(showGenericError));
    else showGenericError();
  }
  return {
    years: answer,
    loading: loading || isOpening,
    hasFailed: !answer && !loading,
    askAgain,
    open: (date: string) => void open(date),
  };
}
