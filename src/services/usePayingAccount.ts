import { accountIn } from '@/store/accountIn';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { SavingAccountService } from './SavingAccountService';

/**
 * Returns the account that pays: the one with this CBU or else the first in the currency. Its balance is shown as last
 * known, and reloaded on every visit of the page. `spendable` is what an amount is checked against: until the bank has
 * told the balance, money may have arrived, so no amount is too much.
 */
export function usePayingAccount(currency: string | undefined, cbu?: string) {
  const account = useStore(
    ({ app }) => app.accounts.find((each) => each.cbu === cbu) ?? accountIn(currency, app.accounts),
  );
  const { loading, hasFailed } = useAnswer({ everyVisit: true, ask: SavingAccountService.getBalances });
  const balance = Number(account?.countableBalance ?? 0);
  const isUnknown = account && (loading || hasFailed);
  return { account, balance, spendable: isUnknown ? Number.POSITIVE_INFINITY : balance };
}
