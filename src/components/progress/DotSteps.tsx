import { Animated, StyleSheet, View } from 'react-native';

import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { useMoving } from '@/utils/useMoving';

const way = { duration: 500, resizes: true };

function Dot({ current, reached }: { current: boolean; reached: boolean }) {
  const width = useMoving(current ? 16 : 8, { ...way, from: 8 });
  const colour = useMoving(reached ? 1 : 0, way);
  const backgroundColor = colour.interpolate({
    inputRange: [0, 1],
    outputRange: [Colors.borderGray, Colors.mintyGreen],
  });
  return <Animated.View style={[styles.dot, { width, backgroundColor }]} />;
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
