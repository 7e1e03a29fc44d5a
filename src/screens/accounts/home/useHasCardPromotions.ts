import { ActiveCardTypes } from '@/constants/EnumCards';
import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import { useStore } from '@/store/useStore';

import { useInTime } from './useInTime';

/** Whether the credit card's promotions concern the customer: they have one, or are offered one. */
export function useHasCardPromotions(offer: BannerCreditCardOffer | null | undefined): boolean {
  const known = useStore(({ app }) => app.cardsActive) ?? undefined;
  const cardsActive = useInTime({ answer: known });
  if (!cardsActive) return false;
  return offer?.show || cardsActive.some(({ cardType }) => cardType === ActiveCardTypes.CREDIT_CARD);
}
