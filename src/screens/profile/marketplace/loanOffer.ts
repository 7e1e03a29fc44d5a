import { EnumLoanStatus, EnumLoanType } from '@/constants/EnumLoans';
import type { LoanList, LoanStatus } from '@/services/LoanService.types';
import { getBiggestElementByProp } from '@/utils/lists';

/** What the customer can do about loans here: nothing, take or pay one, or have a debt on better terms. */
export function loanOffer(
  status: LoanStatus,
  { activeLoans }: LoanList,
): 'none' | 'personal' | 'refinancing' {
  if (status.maxLimitLoan <= 0 && status.nextDueAmount === 0) return 'none';
  const newest = getBiggestElementByProp(activeLoans, 'loanId');
  return status.loanDataType === EnumLoanStatus.REFINANCING || newest?.module === EnumLoanType.REFINANCING
    ? 'refinancing'
    : 'personal';
}
