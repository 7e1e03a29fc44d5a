import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { LoanService } from '@/services/LoanService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';

/** The home shows loans to who has one or may have one. While that can't be told, whoever goes there hears of it. */
export async function refreshLoans(account: SavingAccount | undefined): Promise<void> {
  AppActions.setShowLoanSection({ showLoanSection: false });
  if (!account || (await whyClosed(FlowTypes.LOANS))) return;
  const loan = await LoanService.getLoanData(account).catch(() => undefined);
  if (!loan || loan.maxLimitLoan > 0 || loan.nextDueAmount !== 0) {
    AppActions.setShowLoanSection({ showLoanSection: true });
  }
}
