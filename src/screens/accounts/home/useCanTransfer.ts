import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useAnswer } from '@/utils/useAnswer';

/** Whether money can move from an account yet. It can unless the bank says otherwise. */
export function useCanTransfer(account: SavingAccount): boolean {
  const { answer } = useAnswer({
    about: account.token,
    ask: () => SavingAccountService.transferEnabled(account),
  });
  return answer !== false;
}
