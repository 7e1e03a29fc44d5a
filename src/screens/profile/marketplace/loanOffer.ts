import { EnumLoanStatus, EnumLoanType } from '@/constants/EnumLoans';
import { concernsLoans } from '@/services/concernsLoans';
import type { LoanList, LoanStatus } from '@/services/LoanService.types';
import { getBiggestElementByProp } from '@/utils/lists';

/** Returns which card the marketplace shows: for personal loans, for the refinancing of a debt, or none. */
export function loanOffer(
  status: LoanStatus,
  { activeLoans }: LoanList,
): 'none' | 'personal' | 'refinancing' {
  if (!concernsLoans(status) && activeLoans.length === 0) return 'none';
  const newest = getBiggestElementByProp(activeLoans, 'loanId');
  return status.loanDataType === EnumLoanStatus.REFINANCING || newest?.module === EnumLoanType.REFINANCING
    ? 'refinancing'
    : 'personal';
}
