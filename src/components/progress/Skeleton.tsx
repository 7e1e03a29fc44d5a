import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';

import { Pulse } from './Pulse';

type Props = {
  width: DimensionValue;
  height: number;
  /** 4 for a text, 8 for a box. */
  radius?: number | undefined;
  color?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A grey placeholder in the shape of content that is loading, to avoid a layout shift. */
export const Skeleton = ({ width, height, radius = 4, color = Colors.borderGrey, style }: Props) => (
  <Pulse style={[{ width, height, borderRadius: radius, backgroundColor: color }, style]} />
);
