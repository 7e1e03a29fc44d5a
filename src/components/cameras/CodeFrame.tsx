import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';

/** The largest side of the square, and the least room beside it. */
const SIDE = 280;
const MARGIN = 32;

/** Leaves a bright square over a camera for the code; the rest lies under a veil on which white words can be read. */
export function CodeFrame() {
  const [width, setWidth] = useState(0);
  const side = Math.min(SIDE, width - 2 * MARGIN);
  return (
    <View
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.cover}
    >
      <View style={[styles.veil, styles.above]} />
      <View style={styles.row}>
        <View style={[styles.veil, styles.beside]} />
        <View style={{ width: side, height: side }}>
          <View style={[styles.corner, styles.top, styles.left]} />
          <View style={[styles.corner, styles.top, styles.right]} />
          <View style={[styles.corner, styles.bottom, styles.left]} />
          <View style={[styles.corner, styles.bottom, styles.right]} />
        </View>
        <View style={[styles.veil, styles.beside]} />
      </View>
      <View style={[styles.veil, styles.below]} />
    </View>
  );
}

const LINE = 4;

const styles = StyleSheet.create({
  cover: StyleSheet.absoluteFill,
  veil: { backgroundColor: 'rgba(7, 18, 61, 0.7)' },
  above: { flex: 3 },
  below: { flex: 5 },
  row: { flexDirection: 'row' },
  beside: { flex: 1 },
  corner: { position: 'absolute', width: 48, height: 48, borderColor: Colors.white },
  top: { top: -LINE, borderTopWidth: LINE },
  bottom: { bottom: -LINE, borderBottomWidth: LINE },
  left: { left: -LINE, borderLeftWidth: LINE },
  right: { right: -LINE, borderRightWidth: LINE },
});
