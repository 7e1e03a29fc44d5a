import { SavingAccountService } from '@/services/SavingAccountService';
import { LimitType, type SavingAccount } from '@/services/SavingAccountService.types';
import { TransferService } from '@/services/TransferService';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

async function getTerms(account: SavingAccount | undefined) {
  const [reasons, limits] = await Promise.all([
    TransferService.getReasons(),
    account && SavingAccountService.getLimits(account, LimitType.TRANSFER).catch(noop),
  ]);
  // Without a limit to go by, the balance is one.
  return { reasons, available: limits?.available ?? account?.countableBalance ?? 0 };
}

/** What a transfer from this account can be for, and how much is left of the day's limit. */
export function useTransferTerms(account: SavingAccount | undefined) {
  const { answer, loading, askAgain } = useAnswer({
    about: account?.cbu ?? '',
    ask: () => getTerms(account),
  });
  return {
    reasons: answer?.reasons ?? [],
    available: answer?.available ?? 0,
    loading,
    failed: !loading && !answer,
    askAgain,
  };
}
