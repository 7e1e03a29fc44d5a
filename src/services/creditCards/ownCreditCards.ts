import { storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { inTime, PATIENCE_MS } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';

import { CreditCardsService } from '../CreditCardsService';
import type { CreditCardModel } from '../CreditCardsService.types';
import { untilNews } from '../untilNews';

/** Whether the payment method of every card could be loaded. */
const isPaymentKnown = (cards: readonly CreditCardModel[]) => cards.every(({ paymentInfo }) => paymentInfo);

/** Loads the customer's credit cards into the store, where pages read them. */
async function loadCreditCards(how?: { isRefresh: boolean }): Promise<CreditCardModel[]> {
  const [account] = storedApp().accounts;
  if (!account) throw new Error('There is no account to load the cards of');
  return CreditCardsService.getCreditCards(SessionStore.user.taxInfo.docId, account.account, how);
}

/** Loads what the customer owes now. Their payment methods stay as they are, which takes half as long. */
export const loadCardDebts = () => loadCreditCards({ isRefresh: Boolean(storedApp().creditCards?.length) });

/** Like `loadCreditCards`, but cached until the next order. All pages share the call, so one that hangs has to end. */
export const ownCreditCards = untilNews(() => briefly(() => loadCreditCards(), 60_000), isPaymentKnown);

/** Like `ownCreditCards`, for whatever covers the app meanwhile. The payment methods may take as long as the list. */
export const ownCreditCardsInTime = () => inTime(ownCreditCards(), 2 * PATIENCE_MS);
