import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { Looping } from '@/components/overlays/Looping';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { Colors } from '@/theme/Colors';

type Props = {
  width: DimensionValue;
  height: number;
  /** 4 for a text, 8 for a box. */
  radius?: number | undefined;
  color?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

const still = { x: 0, y: 0, scale: 1, opacity: 1 };
const moments = [still, { ...still, opacity: 0.6 }, still];

/** A grey place for something on its way, in its shape, so that nothing jumps when it comes. */
export function Skeleton({ width, height, radius = 4, color = Colors.borderGrey, style }: Props) {
  const look = [{ width, height, borderRadius: radius, backgroundColor: color }, style];
  if (prefersReducedMotion()) return <View aria-hidden style={look} />;
  return <Looping aria-hidden moments={moments} duration={1200} style={look} />;
}
