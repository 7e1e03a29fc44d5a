import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';
import { Colors } from '@/theme/Colors';

const DOTS = [0, 1, 2];

/** Returns the style of a dot, which lights up in its own third of the animation. */
function light(progress: Animated.Value, index: number) {
  const between = (from: number, to: number) =>
    progress.interpolate({
      inputRange: [index / 3, (index + 1) / 3],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });
  return { opacity: between(0.5, 1), transform: [{ scale: between(1, 1.2) }] };
}

/** Runs the animation forwards and backwards, so that the dots fade slowly. */
function run(progress: Animated.Value) {
  const way = { duration: 900, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' };
  const loop = Animated.loop(
    Animated.sequence([
      Animated.timing(progress, { ...way, toValue: 1 }),
      Animated.timing(progress, { ...way, toValue: 0 }),
    ]),
  );
  loop.start();
  return () => loop.stop();
}

/** Three dots that show that something is loading. */
export function DotsAnimation() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => (prefersReducedMotion() ? undefined : run(progress)), [progress]);
  return (
    <View style={styles.row}>
      {DOTS.map((index) => (
        <Animated.View key={index} style={[styles.dot, light(progress, index)]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, marginHorizontal: 4, borderRadius: 4, backgroundColor: Colors.white },
});
