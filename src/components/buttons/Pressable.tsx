import type { ComponentProps } from 'react';
import { Pressable as ReactNativePressable } from 'react-native';

import { expandActions } from './expandActions';
import { isRestOfDoubleTap } from './isRestOfDoubleTap';
import { pressByKey } from './pressByKey';
import { useIsLeft } from './useIsLeft';

/**
 * The base of the kit's buttons. Ignores the second tap of a double tap if it hits another button than the first, and
 * taps on a page that has been left.
 */
export function Pressable({ onPress, ...rest }: ComponentProps<typeof ReactNativePressable>) {
  const isLeft = useIsLeft();
  const press: typeof onPress =
    onPress && ((event) => void (isRestOfDoubleTap(event) || isLeft() || onPress(event)));
  return (
    <ReactNativePressable
      {...pressByKey({ ...rest, onPress: press })}
      accessibilityActions={rest.disabled ? undefined : expandActions(rest['aria-expanded'])}
      onAccessibilityAction={press as () => void} // this event has no position either
      {...rest}
      onPress={press}
    />
  );
}
