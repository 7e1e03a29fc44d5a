import { EnumCreditCardSegment } from '@/constants/EnumCards';
import { DebitPromotionsService } from '@/services/DebitPromotionsService';
import { useAnswer } from '@/utils/useAnswer';

/** What the debit card gives. It has one tier. */
export function useGetPromotions() {
  const { answer = [], loading } = useAnswer({
    about: 'debit',
    lasts: true,
    async ask() {
      const segments = await DebitPromotionsService.getPromos();
      return segments.find(({ type }) => type === EnumCreditCardSegment.STANDARD)?.promotions ?? [];
    },
  });
  return { segmentDebitPromos: answer, loading };
}
