import { FlowTypes } from '@/constants/FlowTypes';
import { concernsLoans } from '@/services/concernsLoans';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { LoanService } from '@/services/LoanService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { briefly } from '@/utils/openCalls';

/** Whether the customer has a loan or may take one. When in doubt, yes: the loans' own screen reports the failure. */
async function mayShowLoans(account: SavingAccount | undefined): Promise<boolean> {
  if (!account) return false;
  const [notice, loan] = await Promise.all([
    whyClosed(FlowTypes.LOANS),
    briefly(() => LoanService.getLoanData(account)).catch(() => undefined),
  ]);
  return !notice && (!loan || concernsLoans(loan));
}

/** Decides whether the home offers loans. Until then, their place there stays free for a while: see `useInTime`. */
export async function refreshLoans(account: SavingAccount | undefined): Promise<void> {
  AppActions.setShowLoanSection({ showLoanSection: await mayShowLoans(account) });
}
