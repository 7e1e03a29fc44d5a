import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';

type Props = {
  /** A value that isn't known leaves the bar empty. */
  value: number;
  max: number;
  /** Added to `value`: what was done before. */
  min?: number | undefined;
  color?: string | undefined;
  /** The bar's name for screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * A bar for a part of a whole, such as what has been paid of a loan. New code takes this one, unless the bar has to
 * move.
 */
export function ProgressBar({ value, max, min = 0, color = Colors.mineShaft, label, style }: Props) {
  const part = max > 0 ? Math.min(Math.max((value + min) / max || 0, 0), 1) : 0;
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(part * 100)}
      style={[styles.track, style]}
    >
      <View style={[styles.fill, { width: `${part * 100}%`, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 4, backgroundColor: Colors.borderGrey, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 4 },
});
