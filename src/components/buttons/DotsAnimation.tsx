import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Colors } from '@/theme/Colors';

const DOTS = [0, 1, 2];

/** Each dot lights up in its own third of the way. */
function Dot({ index, progress }: { index: number; progress: SharedValue<number> }) {
  const light = useAnimatedStyle(() => {
    const third = [index / 3, (index + 1) / 3];
    return {
      opacity: interpolate(progress.get(), third, [0.5, 1], Extrapolation.CLAMP),
      transform: [{ scale: interpolate(progress.get(), third, [1, 1.2], Extrapolation.CLAMP) }],
    };
  });
  return <Animated.View style={[styles.dot, light]} />;
}

/** Three dots that say "wait". */
export function DotsAnimation() {
  const still = useReducedMotion();
  const progress = useSharedValue(0);

  useEffect(() => {
    if (!still) progress.set(withRepeat(withTiming(1, { duration: 900 }), -1, true));
  }, [still, progress]);

  return (
    <View style={styles.row}>
      {DOTS.map((index) => (
        <Dot key={index} index={index} progress={progress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, marginHorizontal: 4, borderRadius: 4, backgroundColor: Colors.white },
});
