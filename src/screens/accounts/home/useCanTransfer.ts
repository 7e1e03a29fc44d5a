import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';

import { useQuickAnswer } from './useQuickAnswer';

/** Whether money can move from an account yet: it can unless the bank says false. Undefined while the bank is asked. */
export const useCanTransfer = (account: SavingAccount) =>
  useQuickAnswer(() => SavingAccountService.transferEnabled(account));
