import { EnumCreditCardSegment } from '@/constants/EnumCards';
import { DebitPromotionsService } from '@/services/DebitPromotionsService';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

/** What the debit card gives. It has one tier. */
export function useGetPromotions() {
  const { answer = [], loading } = useAnswer({
    about: 'debit',
    async ask() {
      const segments = await DebitPromotionsService.getPromos();
      return segments.find(({ type }) => type === EnumCreditCardSegment.STANDARD)?.promotions ?? [];
    },
    onFailure: noop, // a card's page is whole without them
  });
  return { segmentDebitPromos: answer, loading };
}
