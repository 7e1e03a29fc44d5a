import { EnumLoanStatus } from '@/constants/EnumLoans';
import { LoanService } from '@/services/LoanService';
import type { LoanStatus } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

export const noLoan: LoanStatus = {
  loanDataType: EnumLoanStatus.UNASSIGNED,
  loanId: 0,
  nextDueAmount: 0,
  nextDueDate: '',
  maxLimitLoan: 0,
};

/** Loads what the customer owes and could borrow: both are zero without an account. */
export const useGetLoanStatus = (account: SavingAccount | undefined) => ({
  getLoanStatus: async (): Promise<LoanStatus> => (account ? LoanService.getLoanData(account) : noLoan),
});
