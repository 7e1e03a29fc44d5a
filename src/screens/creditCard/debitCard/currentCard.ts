import { EnumCardStatus, type EnumCardTypes } from '@/constants/EnumCards';
import type { DebitCard } from '@/services/DebitCardService.types';

/** Returns the customer's current card of a type. The bank's list also contains reported and replaced ones. */
export function currentCard(cards: readonly DebitCard[], type: EnumCardTypes): DebitCard | undefined {
  const own = cards.filter((card) => card.type === type);
  const inState = (wanted: EnumCardStatus) => own.find(({ status }) => status === wanted);
  return inState(EnumCardStatus.ACTIVE) ?? inState(EnumCardStatus.INACTIVE) ?? own[0];
}
