import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/components';
import { CreditCardLimitFace } from '@/components/cards/CreditCardLimitFace';
import { cardTierNames } from '@/constants/cardTierNames';

const CARDS = ['STANDARD', 'BLACK'] as const;
type Offered = (typeof CARDS)[number];

type Props = { active: string; setCardActive: (segment: Offered) => void };

/** The green and the black card side by side. Swiping to a card, or pressing it, selects it. */
export function CarouselCardsHeader({ active, setCardActive }: Props) {
  const window = useWindowDimensions();
  const [screen, setScreen] = useState(window.width);
  const scroll = useRef<ScrollViewInstance>(null);
  const width = screen * 0.84;

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const segment = CARDS[Math.round(nativeEvent.contentOffset.x / width)];
    if (segment && segment !== active) setCardActive(segment);
  }

  return (
    <ScrollView
      horizontal
      ref={scroll}
      accessibilityRole="radiogroup"
      decelerationRate="fast"
      scrollEventThrottle={64}
      showsHorizontalScrollIndicator={false}
      snapToInterval={width}
      onLayout={({ nativeEvent }) => setScreen(nativeEvent.layout.width)}
      onScroll={follow}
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
          onPress={() => scroll.current?.scrollTo({ x: index * width })}
          style={[styles.card, { width }]}
        >
          <CreditCardLimitFace segmentCard={segment} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** The browser's form of `snapToInterval`, which only works on phones. */
  carousel: { flexGrow: 0, scrollSnapType: 'x mandatory', scrollPaddingLeft: 12 } as ViewStyle,
  cards: { paddingHorizontal: 12 },
  card: { scrollSnapAlign: 'start' } as ViewStyle,
});
