import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

const GAP = 8;
const MARGIN = 24;

/** Boxes of the cards tab side by side. The next one peeks in, and letting go brings one to its place. */
export function SlideRow({ children }: { children: ReactNode[] }) {
  const width = useWindowDimensions().width - 2 * MARGIN;
  return (
    <ScrollView
      horizontal
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + GAP}
      style={styles.snapping}
      contentContainerStyle={styles.row}
    >
      {children.map((slide, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
        <View key={index} style={[styles.slide, { width }]}>
          {slide}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** What `snapToInterval` is on phones. */
  snapping: { scrollSnapType: 'x mandatory', scrollPaddingLeft: MARGIN } as ViewStyle,
  row: { gap: GAP, paddingHorizontal: MARGIN, paddingBottom: 8 },
  slide: { scrollSnapAlign: 'start' } as ViewStyle,
});
