import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

function Dot({ current, reached }: { current: boolean; reached: boolean }) {
  const length = useSharedValue(0);
  const colour = useSharedValue(reached ? 1 : 0);
  useEffect(() => {
    length.set(withTiming(current ? 1 : 0, { duration: 500 }));
    colour.set(withTiming(reached ? 1 : 0, { duration: 500 }));
  }, [length, colour, current, reached]);
  const look = useAnimatedStyle(() => ({
    width: 8 + 8 * length.get(),
    backgroundColor: interpolateColor(colour.get(), [0, 1], [Colors.borderGray, Colors.mintyGreen]),
  }));
  return <Animated.View style={[styles.dot, look]} />;
}

type Props = { steps: number; position: number };

/** A dot per step, counted from 0, the current one longer. New code takes `StepIndicator` for forms. */
export function DotSteps({ steps, position }: Props) {
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={steps}
      aria-valuenow={position + 1}
      aria-label={getText('spoken.step', { step: position + 1, count: steps })}
      style={styles.row}
    >
      {[...Array(steps).keys()].map((step) => (
        <Dot key={step} current={step === position} reached={step <= position} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { height: 8, borderRadius: 4 },
});
