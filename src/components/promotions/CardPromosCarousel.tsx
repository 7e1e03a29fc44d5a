import { ScrollView, StyleSheet } from 'react-native';

import type { CreditCardPromotion } from '@/services/CreditCardsService.types';

import { CardPromoItem } from './CardPromoItem';

/** Promotions side by side, from one edge of the screen to the other. */
export const CardPromosCarousel = ({ promos }: { promos: readonly CreditCardPromotion[] }) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {promos.map((promotion) => (
      <CardPromoItem key={promotion.id} content={promotion} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  /** Leaves room for the cards' shadow. */
  row: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
});
