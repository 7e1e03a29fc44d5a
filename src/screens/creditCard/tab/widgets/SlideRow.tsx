import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

const GAP = 8;
const MARGIN = 24;

/** A carousel of boxes on the cards tab. The edge of the next box is visible, and scrolling snaps to a box. */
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
        // biome-ignore lint/suspicious/noArrayIndexKey: the slides never change places
        <View key={index} style={[styles.slide, { width }]}>
          {slide}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** The browser's form of `snapToInterval`, which only works on phones. */
  snapping: { scrollSnapType: 'x mandatory', scrollPaddingLeft: MARGIN } as ViewStyle,
  row: { gap: GAP, paddingHorizontal: MARGIN, paddingBottom: 8 },
  slide: { scrollSnapAlign: 'start' } as ViewStyle,
});
