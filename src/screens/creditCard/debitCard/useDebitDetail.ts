import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { useAnswer } from '@/utils/useAnswer';

/** Loads what is printed on a debit card. Without it, the card can still be reported. */
export const useDebitDetail = (card: DebitCard | undefined) =>
  useAnswer({
    about: card?.token,
    isOptional: true,
    lasts: true,
    ask: async () => card && DebitCardService.getDebitDetail(card.token),
  });
