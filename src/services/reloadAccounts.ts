import { bankNews, lookLater, onBankNews } from '@/utils/bankNews';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { SavingAccountService } from './SavingAccountService';
import { isAwaitingOrder } from './sentOrders';

/** The latest reload, until the bank has answered it. */
let newest: object | undefined;

/** Reloads the balances, with retries until the bank answers. Never resolves if the session ends first. */
export async function reloadAccounts(load = SavingAccountService.getSavingsAccount): Promise<void> {
  const own = {};
  newest = own;
  for (let pause = 1000; newest === own; pause *= 2) {
    const isTold = await load().then(
      () => true,
      () => false,
    );
    if (isTold) {
      if (newest === own) newest = undefined;
      return;
    }
    await timeout(pause);
  }
}

let stop: (() => void) | undefined;

/**
 * Reloads the balances after every order, whichever page is open: they are shown all over the app. Also does so for a
 * while after a login, if the bank may still be at work on an order from before.
 */
export function keepAccountsFresh(): void {
  stop?.();
  newest = undefined; // one of the last session's never ends
  let { orders } = bankNews();
  stop = onBankNews(() => {
    const isOrder = bankNews().orders !== orders;
    orders = bankNews().orders;
    if (isOrder) void reloadAccounts();
    else if (!newest) void reloadAccounts(SavingAccountService.getBalances); // looks for a lost order
  });
  isAwaitingOrder().then((isAwaiting) => (isAwaiting ? lookLater() : undefined), noop);
}
