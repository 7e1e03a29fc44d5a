import { EnumCreditCardSegment } from '@/constants/EnumCards';
import { DebitPromotionsService } from '@/services/DebitPromotionsService';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the debit card's promotions. This card has only one tier. */
export function useGetPromotions() {
  const { answer = [], loading } = useAnswer({
    isFixed: true,
    async ask() {
      const segments = await DebitPromotionsService.getPromos();
      return segments.find(({ type }) => type === EnumCreditCardSegment.STANDARD)?.promotions ?? [];
    },
  });
  return { segmentDebitPromos: answer, loading };
}
