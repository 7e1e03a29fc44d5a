import { useState } from 'react';

import { SavingAccountService } from '@/services/SavingAccountService';
import { showGenericError } from '@/store/showGenericError';
import { type FormattedAccount, formatAccountsList } from '@/utils/formatAccount';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the accounts in the given currencies. `account` is the one that pays: the first until another is chosen. */
export function usePayingAccounts(currencies: readonly string[]) {
  const { answer: accounts = [], loading } = useAnswer({
    about: currencies.join(),
    ask: async () => {
      const all = await SavingAccountService.getSavingsAccount();
      return formatAccountsList(all.filter(({ currency }) => currencies.includes(currency)));
    },
    onFailure: showGenericError,
  });
  const [chosen, choose] = useState<FormattedAccount>();
  return { accounts, loading, account: chosen ?? accounts[0], choose };
}
