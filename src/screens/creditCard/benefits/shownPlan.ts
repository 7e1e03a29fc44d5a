import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import type { EnumCardTypesAvailables } from '@/constants/EnumCreditCardPaymentStatus';
import type { BenefitSegment } from '@/services/CreditCardsService.types';

type Plan = {
  kind: EnumCardTypesAvailables;
  /** The tier that is read about first. */
  segment: EnumCreditCardSegment;
};

const kinds = [
  ['STANDARD', 'GREEN'],
  ['BLACK', 'BLACK'],
  ['GOLD', 'GOLD'],
  ['PLATINUM', 'PLATINUM'],
] as const;

/** Which cards the page is about. The green and the black one can be compared; of others it is the first. */
export function shownPlan(cardTypes: readonly Pick<BenefitSegment, 'type'>[]): Plan {
  const has = (segment: EnumCreditCardSegment) => cardTypes.some(({ type }) => type === segment);
  if (has('STANDARD') && has('BLACK')) return { kind: 'GREEN_AND_BLACK', segment: 'STANDARD' };
  const [segment, kind] = kinds.find(([each]) => has(each)) ?? ['STANDARD', 'NONE'];
  return { kind, segment };
}
