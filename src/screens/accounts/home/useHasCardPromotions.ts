import { ActiveCardTypes } from '@/constants/EnumCards';
import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import { useStore } from '@/store/useStore';

/** Whether the credit card's promotions concern the customer: they have one, or are offered one. */
export function useHasCardPromotions(offer: BannerCreditCardOffer | null | undefined): boolean {
  const cardsActive = useStore(({ app }) => app.cardsActive);
  if (!cardsActive) return false;
  return offer?.show || cardsActive.some(({ cardType }) => cardType === ActiveCardTypes.CREDIT_CARD);
}
