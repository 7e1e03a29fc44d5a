import SessionStore from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';

import { CreditCardsService } from '../CreditCardsService';
import type { CreditCardModel } from '../CreditCardsService.types';
import { untilNews } from '../untilNews';

/** Whether the bank could tell how each is paid. */
const isPaymentKnown = (cards: readonly CreditCardModel[]) => cards.every(({ paymentInfo }) => paymentInfo);

/** The customer's credit cards. Pages read them from the store, where an answer puts them. */
export const ownCreditCards = untilNews(async () => {
  const [account] = storeHolder.current?.getState().app.accounts ?? [];
  if (!account) throw new Error('There is no account to load the cards of');
  return CreditCardsService.getCreditCards(SessionStore.user.taxInfo.docId, account.account);
}, isPaymentKnown);
