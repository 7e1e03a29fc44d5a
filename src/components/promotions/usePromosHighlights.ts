import { CreditCardsService } from '@/services/CreditCardsService';
import type { ActiveCard, CreditCardOffer } from '@/services/CreditCardsService.types';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

import { pickPromotions, segmentsOf } from './pickPromotions';

type Customer = {
  cardsActive: readonly Pick<ActiveCard, 'segment' | 'cardType'>[] | null;
  creditCardsOfferAvailable: CreditCardOffer | null;
};

/** Loads promotions for the customer's cards, to highlight on other pages. New props alone don't reload them. */
export function usePromosHighlights({ cardsActive, creditCardsOfferAvailable }: Customer) {
  const { answer, loading } = useAnswer({
    isFixed: true,
    async ask() {
      const { segments: groups } = await briefly(CreditCardsService.getPromosHighlights);
      const segments = segmentsOf(cardsActive ?? [], creditCardsOfferAvailable);
      const own = segments.length > 0 ? pickPromotions(groups, segments) : undefined;
      return {
        promosHighlightsNoFilter: groups,
        promosHighlightFilteredForSegment: own,
        // Customers without a card see the promotions of the standard one.
        promosHighlightOnlyImages: own ?? pickPromotions(groups, ['STANDARD']),
      };
    },
  });
  return { ...answer, loading };
}
