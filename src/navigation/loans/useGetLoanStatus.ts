import { EnumLoanStatus } from '@/constants/EnumLoans';
import { LoanService } from '@/services/LoanService';
import type { LoanStatus } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

const noLoan: LoanStatus = {
  loanDataType: EnumLoanStatus.UNASSIGNED,
  loanId: 0,
  nextDueAmount: 0,
  nextDueDate: '',
  maxLimitLoan: 0,
};

/** What the customer owes and may ask for. Without an account there is no loan and no offer. */
export const useGetLoanStatus = (account: SavingAccount | undefined) => ({
  getLoanStatus: async (): Promise<LoanStatus> => (account ? LoanService.getLoanData(account) : noLoan),
});
