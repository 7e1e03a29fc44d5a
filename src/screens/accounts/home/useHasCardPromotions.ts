import { ActiveCardTypes } from '@/constants/EnumCards';
import { useStore } from '@/store/useStore';

/** Whether the credit card's promotions concern the customer: they have one, or are offered one. */
export function useHasCardPromotions(): boolean {
  const cardsActive = useStore(({ app }) => app.cardsActive);
  const isOffered = useStore(({ app }) => app.bannerCreditCardOffer?.show ?? false);
  if (!cardsActive) return false;
  return isOffered || cardsActive.some(({ cardType }) => cardType === ActiveCardTypes.CREDIT_CARD);
}
