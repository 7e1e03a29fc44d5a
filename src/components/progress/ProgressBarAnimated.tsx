import { Animated, type DimensionValue, StyleSheet, View } from 'react-native';

import { Colors } from '@/theme/Colors';
import { useMoving } from '@/utils/useMoving';

type Props = {
  /** The bar's name for screen readers. */
  label: string;
  /** From 0 to 1. */
  progress: number;
  duration?: number | undefined;
  backgroundColor?: string | undefined;
  unfilledColor?: string | undefined;
  width?: DimensionValue | undefined;
  height?: number | undefined;
  borderWidth?: number | undefined;
  borderRadius?: number | undefined;
};

/** An animated progress bar. New code takes `ProgressBar`, unless the bar has to move. */
export function ProgressBarAnimated({
  label,
  progress,
  duration = 1000,
  backgroundColor = Colors.mintyGreen,
  unfilledColor,
  borderRadius = 4,
  ...box
}: Props) {
  // Scaled, not resized: phones then move it natively, which stays smooth while the rest of the page loads.
  const scaleX = useMoving(Math.min(Math.max(progress, 0), 1), { from: 0, duration });
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      style={[styles.track, box, { borderRadius, backgroundColor: unfilledColor }]}
    >
      <Animated.View style={[styles.fill, { backgroundColor, transform: [{ scaleX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
  fill: { height: '100%', transformOrigin: 'left' },
});
