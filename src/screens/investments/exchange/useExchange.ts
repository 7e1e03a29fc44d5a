import { useState } from 'react';

import { ServiceError } from '@/services/http/ServiceError';
import { SavingAccountService } from '@/services/SavingAccountService';
import { accountIn } from '@/store/accountIn';
import { showErrorSheet } from '@/store/showErrorSheet';
import { tellLoadFailure } from '@/store/tellLoadFailure';
import { type FormattedAccount, formatAccount } from '@/utils/formatAccount';
import { useAnswer } from '@/utils/useAnswer';

import { askTerms } from './askTerms';
import type { Exchange } from './Exchange';

type Deal = Omit<Exchange, 'amounts'>;

/** The code of the error for customers who have only one of the two accounts: no retry helps them. */
const LACKS_ACCOUNT = 'LACKS_ACCOUNT';

/** Loads the peso and the dollar account, and the current prices. Throws if the customer lacks one of the accounts. */
async function askDeal(given: FormattedAccount | undefined): Promise<Deal> {
  const accounts = await SavingAccountService.getSavingsAccount();
  // The balance may have changed since the account was handed over.
  const paying = accounts.find(({ cbu }) => cbu === given?.cbu) ?? given ?? accountIn('ARS', accounts);
  const receiving = accountIn(paying?.currency === 'ARS' ? 'USD' : 'ARS', accounts);
  if (!paying || !receiving) throw new ServiceError(undefined, LACKS_ACCOUNT);
  const [origin, destination] = [formatAccount(paying), formatAccount(receiving)];
  return { origin, destination, terms: await askTerms(origin, destination) };
}

/**
 * Loads the accounts and prices for an exchange. `setTerms` replaces the prices with more recent ones. Customers who lack
 * an account `leave` once they have read that it isn't possible.
 */
export function useExchange(given: FormattedAccount | undefined, leave: () => void) {
  const [terms, setTerms] = useState<Deal['terms']>();
  const { answer, loading, askAgain } = useAnswer({
    about: given?.cbu,
    ask: () => askDeal(given),
    keep: (deal) => setTerms(deal.terms),
    onFailure: (error, asking) =>
      ServiceError.from(error).code === LACKS_ACCOUNT
        ? showErrorSheet({ onPressButton: leave })
        : tellLoadFailure(error, asking),
  });
  return { deal: answer && terms && { ...answer, terms }, loading, askAgain, setTerms };
}
