import { EnumCardStatus, EnumCardTypes } from '@/constants/EnumCards';
import type { DebitCard } from '@/services/DebitCardService.types';

import { currentCard } from '../debitCard/currentCard';

export type DebitCards = {
  /** The one that pays. */
  debitCardHeader?: DebitCard | undefined;
  /** A plastic one that doesn't pay yet, or not any more. */
  debitCardWidget?: DebitCard | undefined;
  /** Whether there is a plastic card to ask for (AVAILABLE) or to wait for (IN_PROGRESS), or nothing to say. */
  debitCardStatus: EnumCardStatus;
};

const { ACTIVE, AVAILABLE, EMPTY_STATUS, IN_PROGRESS, INACTIVE } = EnumCardStatus;

/** What the cards tab says of the debit cards: once the plastic one is active, it takes the virtual one's place. */
export function debitCardsOf(cards: readonly DebitCard[]): DebitCards {
  const plastic = currentCard(cards, EnumCardTypes.PHYSICAL);
  if (plastic?.status === ACTIVE) return { debitCardHeader: plastic, debitCardStatus: EMPTY_STATUS };
  return {
    debitCardHeader: currentCard(cards, EnumCardTypes.DIGITAL),
    debitCardWidget: plastic,
    debitCardStatus: plastic?.status === INACTIVE ? IN_PROGRESS : AVAILABLE,
  };
}
