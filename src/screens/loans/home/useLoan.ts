import { LoanService } from '@/services/LoanService';
import type { Loan } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useAnswer } from '@/utils/useAnswer';

import { dueState } from './dueState';
import { newestLoan } from './newestLoan';

/** The customer's loans, and the one that is being paid with its dues and rates: only its detail tells what is owed. */
async function askLoans(account: SavingAccount) {
  const [loans, status] = await Promise.all([
    LoanService.getLoans(account),
    LoanService.getLoanData(account).catch(() => undefined), // who owes can pay without a new offer
  ]);
  const newest = newestLoan(loans);
  if (!newest?.loanId) return { loans, status };
  const { loanId, module } = newest;
  const loan: Loan = { ...(await LoanService.getLoansDetail({ loanId })), loanId, module };
  return { loans, status, newest, loan };
}

/** What the customer owes. As long as `answer` is missing nobody knows, which isn't the same as owing nothing. */
export function useLoan(account: SavingAccount) {
  const { answer, loading, askAgain } = useAnswer({
    about: account.account,
    ask: () => askLoans(account),
  });
  const dues = answer?.loan?.dues ?? [];
  return {
    answer,
    dues,
    /** The overdue ones too: they are paid first. */
    open: dues.filter((due) => dueState(due) !== 'paid'),
    paid: dues.filter((due) => dueState(due) === 'paid'),
    loading,
    askAgain,
  };
}
