import { StyleSheet, View } from 'react-native';

import { CardPromosList, CardPromosSkeleton } from '@/components';
import { EnumCreditCardSegment } from '@/constants/EnumCards';

import { useGetPromotions } from './useGetPromotions';

const cardActive = [{ segment: EnumCreditCardSegment.STANDARD }] as const;

/** Some promotions of the debit card, if there are any. */
export function CarouselPromotionsDebit({ isPhysicalCard }: { isPhysicalCard: boolean }) {
  const { segmentDebitPromos, loading } = useGetPromotions();
  if (!loading && segmentDebitPromos.length === 0) return null;
  return (
    <View style={[styles.wide, isPhysicalCard && styles.apart]}>
      {loading ? (
        <CardPromosSkeleton />
      ) : (
        <CardPromosList cardActive={cardActive} promosHighlightFilteredForSegment={segmentDebitPromos} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Cancels the page's padding, so that the list scrolls up to the screen's edges. */
  wide: { marginHorizontal: -16 },
  apart: { marginTop: 12 },
});
