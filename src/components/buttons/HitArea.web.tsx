import { View } from 'react-native';

import type { HitAreaProps } from './HitArea';

/** A browser ignores `hitSlop`: something unseen that reaches as far has to catch the finger. */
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
