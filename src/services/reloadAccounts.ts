import { onBankNews } from '@/utils/bankNews';
import { timeout } from '@/utils/wait';

import { SavingAccountService } from './SavingAccountService';

let newest: object | undefined;

/** Fresh balances, however often the bank has to be asked. The end of the session leaves it waiting for good. */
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

/** Balances stand on pages all over the app: after every order they are asked for at once, whichever page is open. */
export function keepAccountsFresh(): void {
  stop?.();
  stop = onBankNews(() => void reloadAccounts());
}
