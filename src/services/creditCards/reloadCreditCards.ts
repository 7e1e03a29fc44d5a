import SessionStore from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';
import { noop } from '@/utils/noop';

import { CreditCardsService } from '../CreditCardsService';

/** Fresh cards after something was paid or asked for. It cannot fail: nothing may then look like a failure. */
export async function reloadCreditCards(): Promise<void> {
  const [account] = storeHolder.current?.getState().app.accounts ?? [];
  if (!account) return;
  const cards = await CreditCardsService.getCreditCards(
    SessionStore.user.taxInfo.docId,
    account.account,
  ).catch(noop);
  // Links open the card with a list of their own.
  if (cards) SessionStore.creditCard.creditCards = cards;
}
