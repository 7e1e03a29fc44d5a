import { bankNews, lookLater, onBankNews } from '@/utils/bankNews';
import { PATIENCE_MS } from '@/utils/inTime';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

import { SavingAccountService } from './SavingAccountService';
import { isAwaitingOrder } from './sentOrders';
import { watchReturns } from './watchReturns';

/** The latest reload, until the bank has answered it, and from when on its call counts as hanging. */
let newest: { hangsFrom: number } | undefined;

/** Reloads the balances, with retries until the bank answers. Never resolves if the session ends first. */
export async function reloadAccounts(load = SavingAccountService.getSavingsAccount): Promise<void> {
  const own = { hangsFrom: 0 };
  newest = own;
  for (let pause = 1000; newest === own; pause = Math.min(2 * pause, 30_000)) {
    own.hangsFrom = Date.now() + PATIENCE_MS;
    const isTold = await load().then(
      () => true,
      () => false,
    );
    if (isTold) {
      if (newest === own) newest = undefined;
      return;
    }
    own.hangsFrom = Number.POSITIVE_INFINITY; // the next call follows by itself
    await timeout(pause);
  }
}

let stops: (() => void)[] = [];

/**
 * Reloads the balances after every order and return to the app, whichever page is open: they are shown all over the app.
 * Also does so for a while after a login, if the bank may still be at work on an order from before.
 */
export function keepAccountsFresh(): void {
  for (const stop of stops) stop();
  newest = undefined; // one of the last session's never ends
  let { orders } = bankNews();
  const reload = () => {
    const isOrder = bankNews().orders !== orders;
    orders = bankNews().orders;
    if (isOrder) void reloadAccounts();
    // Looks for a lost order, unless a reload is about to tell. The connection that lost the answer may hang, too.
    else if (!newest || Date.now() > newest.hangsFrom) void reloadAccounts(SavingAccountService.getBalances);
  };
  stops = [onBankNews(reload), watchReturns()];
  isAwaitingOrder().then((isAwaiting) => (isAwaiting ? lookLater() : undefined), noop);
}
