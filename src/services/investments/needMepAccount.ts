import type { MepAccountState } from '@/services/DollarMepService.types';
import { storeHolder } from '@/store/storeHolder';
import { whileSpinning } from '@/store/whileSpinning';

import { DollarMepService } from '../DollarMepService';

/**
 * Returns whether the customer has an investment account: `null` after a failure. The home opens before the login has
 * loaded it, so a customer who is quicker than that answer waits here.
 */
export async function needMepAccount(): Promise<MepAccountState['hasMepAccount']> {
  const app = () => storeHolder.current?.getState().app;
  const [account] = app()?.accounts ?? [];
  if (app()?.mep.hasMepAccount === undefined && account)
    await whileSpinning(DollarMepService.getClientAccount(account.account));
  return app()?.mep.hasMepAccount;
}
