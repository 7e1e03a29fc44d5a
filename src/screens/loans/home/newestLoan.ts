import type { LoanList } from '@/services/LoanService.types';
import { getBiggestElementByProp } from '@/utils/lists';

/** The one that is shown and paid. */
export const newestLoan = (loans: LoanList | undefined) =>
  getBiggestElementByProp(loans?.activeLoans, 'loanId');
