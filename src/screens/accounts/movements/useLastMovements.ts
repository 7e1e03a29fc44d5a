import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useBankNews } from '@/utils/bankNews';
import { bankToday } from '@/utils/bankToday';
import { useAnswer } from '@/utils/useAnswer';

import { getFilter } from './getFilter';

/**
 * Loads an account's newest movements, and again whenever its balance has changed. After a lost answer the known ones are
 * dropped at once: customers look here whether their order was made.
 */
export function useLastMovements(account: SavingAccount) {
  const yearAgo = bankToday().subtract(1, 'year').format('YYYY-MM-DD');
  const { lost } = useBankNews();
  const { answer, loading, askAgain } = useAnswer({
    about: `${account.token} ${lost}`,
    isOptional: true,
    version: account.countableBalance,
    ask: () => SavingAccountService.getMovements(getFilter(account, 1, yearAgo)),
  });

  return { allMovements: answer?.movements, loading, fetchMovements: askAgain };
}
