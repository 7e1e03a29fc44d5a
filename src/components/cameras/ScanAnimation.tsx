import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Colors } from '@/theme/Colors';

const LINE = 4;
const ROUND_MS = 2500;

/** A line that keeps moving across its container, to show that the camera is scanning. */
export function ScanAnimation() {
  const [width, setWidth] = useState(0);
  const x = useSharedValue(0);
  useEffect(() => {
    if (!width) return;
    x.set(0);
    x.set(withRepeat(withTiming(width - LINE, { duration: ROUND_MS, easing: Easing.linear }), -1));
    return () => cancelAnimation(x);
  }, [x, width]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  return (
    <View
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={StyleSheet.absoluteFill}
    >
      <Animated.View style={[styles.line, place]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { width: LINE, height: '100%', backgroundColor: Colors.springGreen },
});
