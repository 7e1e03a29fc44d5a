import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import type { EnumCardTypesAvailables } from '@/constants/EnumCreditCardPaymentStatus';
import type { BenefitSegment } from '@/services/CreditCardsService.types';

type Plan = {
  kind: EnumCardTypesAvailables;
  /** The tier that is shown first. */
  segment: EnumCreditCardSegment;
};

const kinds = { STANDARD: 'GREEN', BLACK: 'BLACK', GOLD: 'GOLD', PLATINUM: 'PLATINUM' } as const;

/** Nobody can ask for a gold or platinum card any more: a customer who has one may only be offered the black one. */
const offeredFirst = ['STANDARD', 'BLACK', 'GOLD', 'PLATINUM'] as const;
const ownFirst = ['STANDARD', 'GOLD', 'PLATINUM', 'BLACK'] as const;

/**
 * Chooses the card that the page is about: the customer's own or, with `isOffer`, the one to request. With both a green
 * and a black one, the green one is shown first.
 */
export function shownPlan(cardTypes: readonly Pick<BenefitSegment, 'type'>[], isOffer: boolean): Plan {
  const has = (segment: EnumCreditCardSegment) => cardTypes.some(({ type }) => type === segment);
  if (has('STANDARD') && has('BLACK')) return { kind: 'GREEN_AND_BLACK', segment: 'STANDARD' };
  const segment = (isOffer ? offeredFirst : ownFirst).find(has);
  return segment ? { kind: kinds[segment], segment } : { kind: 'NONE', segment: 'STANDARD' };
}
