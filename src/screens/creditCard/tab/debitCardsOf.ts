import { EnumCardStatus, EnumCardTypes } from '@/constants/EnumCards';
import type { DebitCard } from '@/services/DebitCardService.types';

import { currentCard } from '../debitCard/currentCard';

export type DebitCards = {
  /** The card that can pay: the plastic one once it is active, until then the virtual one. */
  debitCardHeader?: DebitCard | undefined;
  /** The plastic card while it can't pay: not activated yet, or reported. Beside an active one, the one that renews it. */
  debitCardWidget?: DebitCard | undefined;
  /** AVAILABLE: a plastic card can be requested. IN_PROGRESS: one is on its way. EMPTY_STATUS: it is active. */
  debitCardStatus: EnumCardStatus;
};

const { ACTIVE, AVAILABLE, EMPTY_STATUS, IN_PROGRESS, INACTIVE } = EnumCardStatus;

/** Chooses what the cards tab shows of the debit cards. An active plastic card replaces the virtual one. */
export function debitCardsOf(cards: readonly DebitCard[]): DebitCards {
  const plastic = currentCard(cards, EnumCardTypes.PHYSICAL);
  if (plastic?.status === ACTIVE) {
    const renewed = cards.find(({ type, status }) => type === EnumCardTypes.PHYSICAL && status === INACTIVE);
    return { debitCardHeader: plastic, debitCardWidget: renewed, debitCardStatus: EMPTY_STATUS };
  }
  return {
    debitCardHeader: currentCard(cards, EnumCardTypes.DIGITAL),
    debitCardWidget: plastic,
    debitCardStatus: plastic?.status === INACTIVE ? IN_PROGRESS : AVAILABLE,
  };
}
