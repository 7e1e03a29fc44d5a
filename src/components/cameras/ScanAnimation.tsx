import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Looping } from '@/components/overlays/Looping';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { Colors } from '@/theme/Colors';

const LINE = 4;
const ROUND_MS = 2500;
const start = { x: 0, y: 0, scale: 1, opacity: 1 };

/** A line that keeps moving across its container, to show that the camera is scanning. */
export function ScanAnimation() {
  const [width, setWidth] = useState(0);
  const end = { ...start, x: width - LINE };
  const moments = [prefersReducedMotion() ? end : start, end];
  return (
    <View
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={StyleSheet.absoluteFill}
    >
      {width > 0 ? <Looping moments={moments} duration={ROUND_MS} style={styles.line} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { width: LINE, height: '100%', backgroundColor: Colors.springGreen },
});
