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

/** Returns the plastic card with its expiry date. After its activation `given` is absent, and the card is loaded. */
export function usePhysicalCard(given: DebitCard | undefined) {
  const account = useStore(({ app }) => app.accounts[0]?.account) ?? '';
  const { card, detail, ...state } = useCardDetail({ given, about: account, find: () => findCard(account) });
  return {
    ...state,
    card: card && { ...card, expirationDate: detail?.expirationDate },
    /** Returns the card. If the page couldn't load it, tries again first. */
    find: async () => card ?? findCard(account),
  };
}
