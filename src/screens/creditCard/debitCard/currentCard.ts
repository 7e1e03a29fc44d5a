import { EnumCardStatus, type EnumCardTypes } from '@/constants/EnumCards';
import type { DebitCard } from '@/services/DebitCardService.types';

/** The customer's card of a kind. The bank's list goes on to hold those that were reported or replaced. */
export function currentCard(cards: readonly DebitCard[], type: EnumCardTypes): DebitCard | undefined {
  const own = cards.filter((card) => card.type === type);
  const inState = (wanted: EnumCardStatus) => own.find(({ status }) => status === wanted);
  return inState(EnumCardStatus.ACTIVE) ?? inState(EnumCardStatus.INACTIVE) ?? own[0];
}
