import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { LoanService } from '@/services/LoanService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';

/** The home shows loans to who has one or may have one. While that can't be told, whoever goes there hears of it. */
async function concernLoans(account: SavingAccount | undefined): Promise<boolean> {
  if (!account || (await whyClosed(FlowTypes.LOANS))) return false;
  const loan = await LoanService.getLoanData(account).catch(() => undefined);
  return !loan || loan.maxLimitLoan > 0 || loan.nextDueAmount !== 0;
}

/** Until it has told, the home keeps the place free: no button may turn into another one under the finger. */
export async function refreshLoans(account: SavingAccount | undefined): Promise<void> {
  AppActions.setShowLoanSection({ showLoanSection: await concernLoans(account) });
}
