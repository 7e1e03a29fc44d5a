import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { CreditCardSummary } from '@/components';
import type { CreditCardModel } from '@/services/CreditCardsService.types';

type Props = {
  cards: readonly CreditCardModel[];
  onSettle: (position: number) => void;
  showLimits: () => void;
  upgradeAvailable: CreditCardModel | undefined;
  isDebitPaused: boolean;
};

/** Returns the width that is left for the edges of the neighbouring cards. */
const peekOf = (screen: number) => (screen < 375 && 31) || (screen < 395 && 55) || 66;

/** The customer's card and the one that is on its way, side by side. Scrolling snaps to a card. */
export function CreditCardsCarousel({ cards, onSettle, showLimits, upgradeAvailable, isDebitPaused }: Props) {
  const window = useWindowDimensions();
  const [screen, setScreen] = useState(window.width);
  const width = screen - peekOf(screen);
  const [first] = cards;
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onSettle(Math.round(nativeEvent.contentOffset.x / width));

  return (
    <ScrollView
      horizontal
      decelerationRate="fast"
      scrollEventThrottle={64}
      showsHorizontalScrollIndicator={false}
      snapToInterval={width}
      onLayout={({ nativeEvent }) => setScreen(nativeEvent.layout.width)}
      onScroll={follow}
      style={styles.carousel}
      contentContainerStyle={{ paddingHorizontal: (screen - width) / 2 }}
      testID="CreditCardMainScreen.carousel"
    >
      {cards.map((card, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: cards keep their positions
        <View key={position} style={[styles.card, { width }]}>
          {first ? (
            <CreditCardSummary
              {...first}
              creditCard={card}
              positionCard={position}
              upgradeAvailable={upgradeAvailable}
              onPress={showLimits}
              statusStopDebit={isDebitPaused}
              hideBotonera={position === 1}
              showName={position === 1}
            />
          ) : null}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** The browser's form of `snapToInterval`, which only works on phones. */
  carousel: { alignSelf: 'stretch', flexGrow: 0, scrollSnapType: 'x mandatory' } as ViewStyle,
  card: { paddingHorizontal: 4, scrollSnapAlign: 'center' } as ViewStyle,
});
