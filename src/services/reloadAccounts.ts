import { onBankNews } from '@/utils/bankNews';
import { timeout } from '@/utils/wait';

import { SavingAccountService } from './SavingAccountService';

let newest: object | undefined;

/** Reloads the balances, with retries until the bank answers. Never resolves if the session ends first. */
export async function reloadAccounts(): Promise<void> {
  const own = {};
  newest = own;
  for (let pause = 1000; newest === own; pause *= 2) {
    const isTold = await SavingAccountService.getSavingsAccount().then(
      () => true,
      () => false,
    );
    if (isTold) return;
    await timeout(pause);
  }
}

let stop: (() => void) | undefined;

/** Reloads the balances after every order, whichever page is open: they are shown all over the app. */
export function keepAccountsFresh(): void {
  stop?.();
  stop = onBankNews(() => void reloadAccounts());
}
