import SessionStore from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';
import { inTime, PATIENCE_MS } from '@/utils/inTime';

import { CreditCardsService } from '../CreditCardsService';
import type { CreditCardModel } from '../CreditCardsService.types';
import { untilNews } from '../untilNews';

/** Whether the payment method of every card could be loaded. */
const isPaymentKnown = (cards: readonly CreditCardModel[]) => cards.every(({ paymentInfo }) => paymentInfo);

/**
 * Loads the customer's credit cards into the store, where pages read them. Takes half as long for `known` cards, whose
 * payment method stays as it is.
 */
export async function loadCreditCards(known?: readonly CreditCardModel[]): Promise<CreditCardModel[]> {
  const [account] = storeHolder.current?.getState().app.accounts ?? [];
  if (!account) throw new Error('There is no account to load the cards of');
  return CreditCardsService.getCreditCards(SessionStore.user.taxInfo.docId, account.account, known);
}

/** Like `loadCreditCards`, but cached until the next order. */
export const ownCreditCards = untilNews(() => loadCreditCards(), isPaymentKnown);

/** Like `ownCreditCards`, for whatever covers the app meanwhile. The payment methods may take as long as the list. */
export const ownCreditCardsInTime = () => inTime(ownCreditCards(), 2 * PATIENCE_MS);
