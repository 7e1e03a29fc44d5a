import { ScrollView, StyleSheet } from 'react-native';

import type { CryptoGuide } from '@/services/CryptoService.types';

import { CryptoVideoGuideCard } from './CryptoVideoGuideCard';

/** The videos that explain how to trade coins. */
export const CryptoVideoGuidesList = ({ guides }: { guides: readonly CryptoGuide[] }) =>
  guides.length > 0 ? (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.cards}
      testID="CryptoMainScreen.learningVideos"
    >
      {guides.map((guide) => (
        <CryptoVideoGuideCard key={guide.type} guide={guide} />
      ))}
    </ScrollView>
  ) : null;

const styles = StyleSheet.create({
  /** Cards scroll up to the edge of the screen, beyond the page's margin. */
  list: { flexGrow: 0, marginHorizontal: -16 },
  cards: { gap: 12, paddingHorizontal: 16 },
});
