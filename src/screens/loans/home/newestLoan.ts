import type { LoanList } from '@/services/LoanService.types';
import { getBiggestElementByProp } from '@/utils/lists';

/** Returns the active loan with the highest id: the one that the loans' home shows. */
export const newestLoan = (loans: LoanList | undefined) =>
  getBiggestElementByProp(loans?.activeLoans, 'loanId');
