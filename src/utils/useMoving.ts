import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';

type Options = {
  /** Where the first movement starts. Default: at `goal`, so that nothing moves yet. */
  from?: number;
  duration: number;
  easing?: (time: number) => number;
  /** Whether the view's size changes, which phones can't animate natively. The same for all values of a view. */
  resizes?: boolean;
};

/** Returns an `Animated.Value` that moves to `goal` from wherever it is, and stops when the view unmounts. */
export function useMoving(
  goal: number,
  { from = goal, duration, easing = Easing.inOut(Easing.quad), resizes = false }: Options,
) {
  const [value] = useState(() => new Animated.Value(from));
  const move = useEffectEvent((toValue: number) => {
    Animated.timing(value, {
      toValue,
      duration: prefersReducedMotion() ? 0 : duration,
      easing,
      useNativeDriver: !resizes && Platform.OS !== 'web',
    }).start();
  });
  useEffect(() => move(goal), [goal]);
  return value;
}
