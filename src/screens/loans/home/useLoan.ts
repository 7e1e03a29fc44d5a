import { LoanService } from '@/services/LoanService';
import type { Loan } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useAnswer } from '@/utils/useAnswer';

import { dueState } from './dueState';
import { newestLoan } from './newestLoan';

/** Loads the customer's loans, and the details of the newest one: only they include its installments and rates. */
async function askLoans(account: SavingAccount) {
  const [loans, status] = await Promise.all([
    LoanService.getLoans(account),
    LoanService.getLoanData(account).catch(() => undefined), // customers can pay their installments without it
  ]);
  const newest = newestLoan(loans);
  if (!newest?.loanId) return { loans, status };
  const { loanId, module } = newest;
  const loan: Loan = { ...(await LoanService.getLoansDetail({ loanId })), loanId, module };
  return { loans, status, newest, loan };
}

/** Loads what the customer owes. While `answer` is `undefined`, empty `dues` don't mean that nothing is owed. */
export function useLoan(account: SavingAccount) {
  const { answer, loading, askAgain } = useAnswer({
    about: account.account,
    ask: () => askLoans(account),
  });
  const dues = answer?.loan?.dues ?? [];
  return {
    answer,
    dues,
    /** The unpaid installments, including overdue ones, which are paid first. */
    open: dues.filter((due) => dueState(due) !== 'paid'),
    paid: dues.filter((due) => dueState(due) === 'paid'),
    loading,
    askAgain,
  };
}
