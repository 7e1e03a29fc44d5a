import { SavingAccountService } from '@/services/SavingAccountService';
import { LimitType, type SavingAccount } from '@/services/SavingAccountService.types';
import { TransferService } from '@/services/TransferService';
import { inTime } from '@/utils/inTime';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

async function getTerms(account: SavingAccount | undefined) {
  const [reasons, limits] = await Promise.all([
    TransferService.getReasons(),
    account && inTime(() => SavingAccountService.getLimits(account, LimitType.TRANSFER)).catch(noop),
  ]);
  return { reasons, available: limits?.available };
}

/** Loads the reasons that a transfer can have and, if the bank tells it, what is left of the account's daily limit. */
export function useTransferTerms(account: SavingAccount | undefined) {
  const { answer, loading, askAgain } = useAnswer({ about: account?.cbu, ask: () => getTerms(account) });
  return {
    reasons: answer?.reasons ?? [],
    available: answer?.available,
    loading,
    failed: !loading && !answer,
    askAgain,
  };
}
