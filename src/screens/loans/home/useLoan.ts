import { LoanService } from '@/services/LoanService';
import type { Loan, LoanList } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { inTime } from '@/utils/inTime';
import { noop } from '@/utils/noop';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

import { dueState } from './dueState';
import { newestLoan } from './newestLoan';

/** `loans` are those that the page already knows. */
type Customer = { account: SavingAccount; loans: LoanList };

/**
 * Loads the customer's loans, and the details of the newest one: only they include its installments and rates. The status
 * says whether customers may borrow, so those who owe a loan don't wait for it. The page nearly always knows the newest
 * loan, so its details are requested together with the loans. That halves the wait at a slow bank, where customers who
 * retry would otherwise start again before the details arrive.
 */
async function askLoans({ account, loans: before }: Customer) {
  const status = inTime(() => LoanService.getLoanData(account)).catch(() => undefined);
  const known = newestLoan(before);
  const early = known?.loanId ? LoanService.getLoansDetail(known) : undefined;
  early?.catch(noop); // a failure counts only if this is still the newest loan
  const loans = await LoanService.getLoans(account);
  const newest = newestLoan(loans);
  if (!newest?.loanId) return { loans, status: await status };
  const { loanId, module } = newest;
  const details =
    (loanId === known?.loanId && (await early)) ||
    (await briefly(() => LoanService.getLoansDetail({ loanId }))); // after an `await`, `isOptional` sets no time limit
  const loan: Loan = { ...details, loanId, module };
  return { loans, newest, loan };
}

/** Loads what the customer owes. While `answer` is `undefined`, empty `dues` don't mean that nothing is owed. */
export function useLoan(customer: Customer) {
  const { answer, loading, askAgain } = useAnswer({
    about: customer.account.account,
    isOptional: true, // the page already knows the loans, without their installments
    ask: () => askLoans(customer),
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
