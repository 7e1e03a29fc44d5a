import { noneAt404 } from '@/services/http/noneAt404';
import { LoanService } from '@/services/LoanService';
import type { LoanList } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

const none: LoanList = { activeLoans: [], canceledLoans: [] };

/** Loads the customer's loans. Throws on failure: with an empty list, a debtor would be offered another loan. */
export const useGetLoans = (account: SavingAccount | undefined) => ({
  getLoans: async (): Promise<LoanList> =>
    account ? LoanService.getLoans(account).catch(noneAt404(none)) : none,
});
