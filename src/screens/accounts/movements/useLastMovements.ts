import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { bankToday } from '@/utils/bankToday';
import { useAnswer } from '@/utils/useAnswer';

import { getFilter } from './getFilter';

/** Loads an account's newest movements, and again whenever its balance has changed. */
export function useLastMovements(account: SavingAccount) {
  const yearAgo = bankToday().subtract(1, 'year').format('YYYY-MM-DD');
  const { answer, loading, askAgain } = useAnswer({
    about: account.token,
    isOptional: true,
    version: account.countableBalance,
    ask: () => SavingAccountService.getMovements(getFilter(account, 1, yearAgo)),
  });

  return { allMovements: answer?.movements, loading, fetchMovements: askAgain };
}
