import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { SlidingBulletProps } from './SlidingBullet';

/** Slides by a CSS transition. The keyframes do the same when the view first shows. */
const sliding = {
  transitionProperty: 'transform',
  transitionDuration: '300ms',
  transitionTimingFunction: 'cubic-bezier(0.2, 0, 0, 1)',
  animationKeyframes: { from: { transform: 'translateX(0)' } },
  animationDuration: '300ms',
  animationTimingFunction: 'cubic-bezier(0.2, 0, 0, 1)',
} as StyleProp<ViewStyle>;

export function SlidingBullet({ offset, style, ...view }: SlidingBulletProps) {
  return <View {...view} style={[sliding, style, { transform: [{ translateX: offset }] }]} />;
}
