import { EnumCardTypes } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { currentCard } from '../currentCard';

/** The plastic card with its expiry. Who comes from its activation brings none: it is the one among the customer's. */
export function usePhysicalCard(given: DebitCard | undefined) {
  const account = useStore(({ app }) => app.accounts[0]?.account) ?? '';
  const { answer, loading, askAgain } = useAnswer({
    about: account,
    async ask() {
      const card = given ?? currentCard(await DebitCardService.getCards(account), EnumCardTypes.PHYSICAL);
      if (!card) throw new Error('The customer has no plastic card');
      const { expirationDate } = await DebitCardService.getDebitDetail(card.token);
      return { ...card, expirationDate };
    },
  });
  return {
    card: answer ?? given,
    loading,
    /** What stands on it couldn't be had. */
    retry: answer || loading ? undefined : askAgain,
  };
}
