import type { PressableProps } from 'react-native';

export type HitAreaProps = { slop: PressableProps['hitSlop'] };

/** Renders nothing: on phones, `hitSlop` alone enlarges the area that reacts to touch. */
export function HitArea(_: HitAreaProps) {
  return null;
}
