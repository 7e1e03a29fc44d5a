import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

/** Whether money can move from an account yet. While the bank hasn't answered it can; without an answer it can't. */
export function useCanTransfer(account: SavingAccount): boolean {
  const { answer, loading } = useAnswer({
    about: account.token,
    ask: () => SavingAccountService.transferEnabled(account),
    onFailure: noop,
  });
  return loading || answer === true;
}
