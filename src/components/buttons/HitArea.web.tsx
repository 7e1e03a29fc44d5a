import { View } from 'react-native';

import type { HitAreaProps } from './HitArea';

/** An invisible view that enlarges the clickable area of its parent, because browsers ignore `hitSlop`. */
export function HitArea({ slop }: HitAreaProps) {
  if (!slop) return null;
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
