import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { type FlatView, metresPerPoint } from './mercator';
import { roundDistance } from './roundDistance';
import { writtenDistance } from './writtenDistance';

const LONGEST = 96;

/** The scale bar of a map. */
export function MapScale({ view }: { view: FlatView }) {
  const scale = metresPerPoint(view);
  const length = roundDistance(LONGEST * scale);
  return (
    <View style={styles.scale}>
      <TextView
        size={FontSizes.eleven}
        color={Colors.newGray}
        maxFontSizeMultiplier={1.3}
        text={writtenDistance(length)}
      />
      <View style={[styles.line, { width: length / scale }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  scale: {
    alignItems: 'flex-start',
    padding: 4,
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  line: {
    height: 5,
    borderWidth: 1.5,
    borderTopWidth: 0,
    borderColor: Colors.newGray,
  },
});
