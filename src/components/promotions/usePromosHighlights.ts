import { CreditCardsService } from '@/services/CreditCardsService';
import type { ActiveCard, CreditCardOffer } from '@/services/CreditCardsService.types';
import { useAnswer } from '@/utils/useAnswer';

import { pickPromotions, segmentsOf } from './pickPromotions';

type Customer = {
  cardsActive: readonly Pick<ActiveCard, 'segment' | 'cardType'>[] | null;
  creditCardsOfferAvailable: CreditCardOffer | null;
};

/** The promotions worth a place on other pages. Whose they are is settled when the widget first shows. */
export function usePromosHighlights({ cardsActive, creditCardsOfferAvailable }: Customer) {
  const { answer, loading } = useAnswer({
    about: 'highlights',
    lasts: true,
    async ask() {
      const { segments: groups } = await CreditCardsService.getPromosHighlights();
      const segments = segmentsOf(cardsActive ?? [], creditCardsOfferAvailable);
      const own = segments.length > 0 ? pickPromotions(groups, segments) : undefined;
      return {
        promosHighlightsNoFilter: groups,
        promosHighlightFilteredForSegment: own,
        // Whoever has no card sees what the plainest one gives.
        promosHighlightOnlyImages: own ?? pickPromotions(groups, ['STANDARD']),
      };
    },
  });
  return { ...answer, loading };
}
