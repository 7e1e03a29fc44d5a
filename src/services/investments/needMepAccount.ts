import type { MepAccountState } from '@/services/DollarMepService.types';
import { storedApp } from '@/store/appSlice';
import { whileSpinning } from '@/store/whileSpinning';
import { inTime } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';

import { DollarMepService } from '../DollarMepService';
import { untilNews } from '../untilNews';

type HasMepAccount = MepAccountState['hasMepAccount'];

/** Loads the customer's investment account into the store. Calls that come meanwhile share the same answer. */
export const loadMepAccount = untilNews(
  async (): Promise<HasMepAccount> => {
    const [account] = storedApp().accounts;
    if (account) await briefly(() => DollarMepService.getClientAccount(account.account));
    return storedApp().mep.hasMepAccount;
  },
  (hasMepAccount) => typeof hasMepAccount === 'boolean',
);

/**
 * Returns whether the customer has an investment account: `null` after a failure, or if the answer takes too long. The
 * home opens before the login has loaded it, so a customer who is quicker than that answer waits here.
 */
export async function needMepAccount(): Promise<HasMepAccount> {
  const known = storedApp().mep.hasMepAccount;
  return known === undefined ? whileSpinning(inTime(loadMepAccount()).catch(() => null)) : known;
}
