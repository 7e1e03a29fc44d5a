import type { PressableProps } from 'react-native';

export type HitAreaProps = { slop: PressableProps['hitSlop'] };

/** A phone enlarges the area that answers a finger by itself. */
export function HitArea(_: HitAreaProps) {
  return null;
}
