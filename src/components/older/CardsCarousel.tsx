import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Loader } from '@/components/progress/Loader';
import { BodyText } from '@/components/texts/BodyText';
import { CardGenericWidth } from '@/constants/Constants';

import { EmptyCard } from './EmptyCard';

const STEP = CardGenericWidth.width + 14;

type Props<Card> = {
  /** An empty entry reserves the space of a card that isn't loaded yet. */
  cards: readonly (Card | null | undefined)[];
  renderCard: (card: Card) => ReactNode;
  /** Whether amounts are hidden. A change renders every card anew. */
  hidden?: boolean | undefined;
  label?: string | undefined;
  labelStyle?: StyleProp<TextStyle>;
  loading?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
};

/** Cards side by side. When a finger lets go, the nearest one moves to the start. */
export function CardsCarousel<Card>({
  cards,
  renderCard,
  hidden = false,
  label,
  labelStyle,
  loading = false,
  style,
}: Props<Card>) {
  return (
    <View style={style}>
      {label ? <BodyText medium text={label} style={[styles.label, labelStyle]} /> : null}
      <ScrollView
        horizontal
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        snapToInterval={STEP}
        style={styles.snapping}
      >
        {cards.map((card, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is identified by its position
          <View key={`${index} ${hidden}`} style={styles.card}>
            {card ? renderCard(card) : <EmptyCard />}
          </View>
        ))}
      </ScrollView>
      {loading ? <Loader visible /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 8 },
  /** Does in browsers what `snapToInterval` does on phones. */
  snapping: { scrollSnapType: 'x mandatory' } as ViewStyle,
  card: { width: STEP, scrollSnapAlign: 'start' } as ViewStyle,
});
