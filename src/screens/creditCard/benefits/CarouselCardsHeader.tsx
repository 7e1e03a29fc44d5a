import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components';
import { CreditCardLimitFace } from '@/components/cards/CreditCardLimitFace';
import { useChoiceRow } from '@/components/lists/useChoiceRow';
import { cardTierNames } from '@/constants/cardTierNames';

const CARDS = ['STANDARD', 'BLACK'] as const;
type Offered = (typeof CARDS)[number];

type Props = { active: string; setCardActive: (segment: Offered) => void };

/** The green and the black card side by side. Swiping to a card, or pressing it, selects it. */
export function CarouselCardsHeader({ active, setCardActive }: Props) {
  const window = useWindowDimensions();
  const [screen, setScreen] = useState(window.width);
  const width = screen * 0.84;

  const { row, option } = useChoiceRow({
    step: width,
    count: CARDS.length,
    chosen: CARDS.indexOf(active as Offered),
    onChoose: (index) => setCardActive(CARDS[index] ?? CARDS[0]),
  });

  return (
    // Around the scroll view: with a role of its own, Android's screen reader wouldn't scroll it.
    <View accessibilityRole="radiogroup">
      <ScrollView
        horizontal
        {...row}
        decelerationRate="fast"
        scrollEventThrottle={64}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width}
        onLayout={({ nativeEvent }) => setScreen(nativeEvent.layout.width)}
        style={styles.carousel}
        contentContainerStyle={styles.cards}
        testID="CarouselCardsHeader"
      >
        {CARDS.map((segment, index) => (
          <Touchable
            key={segment}
            accessibilityRole="radio"
            accessibilityLabel={`American Express ${cardTierNames[segment]}`}
            aria-checked={segment === active}
            {...option(index)}
            style={[styles.card, { width }]}
          >
            <CreditCardLimitFace segmentCard={segment} />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  /** The browser's form of `snapToInterval`, which only works on phones. */
  carousel: { flexGrow: 0, scrollSnapType: 'x mandatory', scrollPaddingLeft: 12 } as ViewStyle,
  cards: { paddingHorizontal: 12 },
  card: { scrollSnapAlign: 'start' } as ViewStyle,
});
