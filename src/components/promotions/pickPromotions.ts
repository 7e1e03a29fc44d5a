import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import type {
  ActiveCard,
  CreditCardOffer,
  CreditCardPromotion,
  PromotionSegment,
} from '@/services/CreditCardsService.types';

type Segments = readonly EnumCreditCardSegment[];

/** Returns the tiers of the customer's cards. Without a credit card, returns the tier that the bank offers them. */
export function segmentsOf(
  cardsActive: readonly Pick<ActiveCard, 'segment' | 'cardType'>[],
  offer: Pick<CreditCardOffer, 'creditCardsAvailable'> | null,
): Segments {
  if (offer && !cardsActive.some(({ cardType }) => cardType === 'CREDIT_CARD')) {
    const offered = offer.creditCardsAvailable.filter(
      ({ typeCreditCardAvailable }) => typeCreditCardAvailable === 'NEW_REQUEST',
    );
    if (offered.length === 0) return [];
    return offered.some(({ segment }) => segment === 'BLACK') ? ['BLACK'] : ['STANDARD'];
  }
  return cardsActive.flatMap(({ segment }) => segment ?? []);
}

/** Returns the promotions of the first two tiers, each promotion once. */
export function pickPromotions(
  groups: readonly PromotionSegment[],
  segments: Segments,
): CreditCardPromotion[] {
  const picked = new Map<CreditCardPromotion['id'], CreditCardPromotion>();
  const wanted = segments.slice(0, 2);
  for (const { type, promotions = [] } of groups.filter((group) => wanted.includes(group.type)))
    for (const promotion of promotions)
      if (!picked.has(promotion.id)) picked.set(promotion.id, { ...promotion, type });
  return [...picked.values()];
}
