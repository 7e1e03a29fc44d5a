import { LoanService } from '@/services/LoanService';
import type { LoanList } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

const none: LoanList = { activeLoans: [], canceledLoans: [] };

/** The customer's loans. A failure isn't none: a debtor would be offered another loan. */
export const useGetLoans = (account: SavingAccount | undefined) => ({
  getLoans: async (): Promise<LoanList> => (account ? LoanService.getLoans(account) : none),
});
