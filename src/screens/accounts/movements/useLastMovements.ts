import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { bankToday } from '@/utils/bankToday';
import { useAnswer } from '@/utils/useAnswer';

import { getFilter } from './getFilter';

/** The newest movements of an account, nothing until the bank has told them. They come anew when its balance has changed: something moved. */
export function useLastMovements(account: SavingAccount) {
  const yearAgo = bankToday().subtract(1, 'year').format('YYYY-MM-DD');
  const { answer, loading, askAgain } = useAnswer({
    about: account.token,
    version: account.countableBalance,
    ask: () => SavingAccountService.getMovements(getFilter(account, 1, yearAgo)),
  });

  return { allMovements: answer?.movements, loading, fetchMovements: askAgain };
}
