import { LoanService } from '@/services/LoanService';
import type { Loan, LoanList } from '@/services/LoanService.types';
import { showGenericError } from '@/store/showGenericError';
import { useAnswer } from '@/utils/useAnswer';

import { dueState } from './dueState';

type Listed = LoanList['activeLoans'][number];

/** The list says which loan it is, only the detail what is owed of it. */
const askDetail = async ({ loanId, module }: Listed): Promise<Loan> => ({
  ...(await LoanService.getLoansDetail({ loanId })),
  loanId,
  module,
});

/** Of the loan that is being paid: its dues and rates. */
export function useLoan(newest: Listed | undefined) {
  const { answer, loading, askAgain } = useAnswer({
    about: `loan ${newest?.loanId}`,
    ask: async () => (newest?.loanId ? askDetail(newest) : null),
    onFailure: showGenericError,
  });
  const dues = answer?.dues ?? [];
  return {
    loan: answer ?? undefined,
    /** Nobody knows what is owed. That isn't the same as owing nothing. */
    isUnknown: answer === undefined,
    dues,
    pending: dues.filter((due) => dueState(due) === 'pending'),
    paid: dues.filter((due) => dueState(due) === 'paid'),
    loading,
    askAgain,
  };
}
