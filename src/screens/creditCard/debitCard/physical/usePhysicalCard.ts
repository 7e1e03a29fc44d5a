import { EnumCardTypes } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { useStore } from '@/store/useStore';

import { currentCard } from '../currentCard';
import { useCardDetail } from '../useCardDetail';

async function findCard(account: string): Promise<DebitCard> {
  const card = currentCard(await DebitCardService.getCards(account), EnumCardTypes.PHYSICAL);
  if (!card) throw new Error('The customer has no plastic card');
  return card;
}

/** The plastic card with its expiry. Who comes from its activation brings none: it is the one among the customer's. */
export function usePhysicalCard(given: DebitCard | undefined) {
  const account = useStore(({ app }) => app.accounts[0]?.account) ?? '';
  const { card, detail, ...state } = useCardDetail({ given, about: account, find: () => findCard(account) });
  return {
    ...state,
    card: card && { ...card, expirationDate: detail?.expirationDate },
    /** The card for an order, which looks for it again if it couldn't be had before. */
    find: async () => card ?? findCard(account),
  };
}
