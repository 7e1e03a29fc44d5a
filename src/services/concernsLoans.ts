import { EnumLoanStatus } from '@/constants/EnumLoans';

import type { LoanStatus } from './LoanService.types';

/**
 * Whether customers owe a loan or may take one. Debtors count whatever the amounts say: they must always find their debt,
 * though their next installment may be paid and they may borrow no more.
 */
export const concernsLoans = ({ loanDataType, maxLimitLoan, nextDueAmount }: LoanStatus): boolean =>
  loanDataType !== EnumLoanStatus.UNASSIGNED || maxLimitLoan > 0 || nextDueAmount !== 0;
