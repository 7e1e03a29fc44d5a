import type { ComponentProps } from 'react';
import { Pressable as ReactNativePressable } from 'react-native';

import { isRestOfDoubleTap } from './isRestOfDoubleTap';

/** The base of the kit's buttons. Ignores the second tap of a double tap if it hits another button than the first. */
export const Pressable = ({ onPress, ...rest }: ComponentProps<typeof ReactNativePressable>) => (
  <ReactNativePressable
    {...rest}
    onPress={onPress && ((event) => void (isRestOfDoubleTap(event) || onPress(event)))}
  />
);
