import { useEffect } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Colors } from '@/theme/Colors';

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
  const part = useSharedValue(0);
  useEffect(() => part.set(withTiming(progress, { duration })), [part, progress, duration]);
  const filled = useAnimatedStyle(() => ({ width: `${Math.min(Math.max(part.get(), 0), 1) * 100}%` }));
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      style={[styles.track, box, { borderRadius, backgroundColor: unfilledColor }]}
    >
      <Animated.View style={[styles.fill, { backgroundColor }, filled]} />
    </View>
  );
}

const styles = StyleSheet.create({ track: { overflow: 'hidden' }, fill: { height: '100%' } });
