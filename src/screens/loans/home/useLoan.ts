import { LoanService } from '@/services/LoanService';
import type { Loan } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { inTime } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

import { dueState } from './dueState';
import { newestLoan } from './newestLoan';

/**
 * Loads the customer's loans, and the details of the newest one: only they include its installments and rates. The status
 * says whether customers may borrow, so those who owe a loan don't wait for it.
 */
async function askLoans(account: SavingAccount) {
  const status = inTime(() => LoanService.getLoanData(account)).catch(() => undefined);
  const loans = await LoanService.getLoans(account);
  const newest = newestLoan(loans);
  if (!newest?.loanId) return { loans, status: await status };
  const { loanId, module } = newest;
  // `isOptional` only limits the calls that are sent at once.
  const details = await briefly(() => LoanService.getLoansDetail({ loanId }));
  const loan: Loan = { ...details, loanId, module };
  return { loans, newest, loan };
}

/** Loads what the customer owes. While `answer` is `undefined`, empty `dues` don't mean that nothing is owed. */
export function useLoan(account: SavingAccount) {
  const { answer, loading, askAgain } = useAnswer({
    about: account.account,
    isOptional: true, // the page already knows the loans, without their installments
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
