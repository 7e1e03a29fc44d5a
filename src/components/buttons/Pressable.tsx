import type { ComponentProps } from 'react';
import { Pressable as ReactNativePressable } from 'react-native';

import { isRestOfDoubleTap } from './isRestOfDoubleTap';

/**
 * React Native's `Pressable`, but ignores the second tap of a double tap when it hits another element. Everything
 * pressable in this app is built on it.
 */
export const Pressable = ({ onPress, ...rest }: ComponentProps<typeof ReactNativePressable>) => (
  <ReactNativePressable
    {...rest}
    onPress={onPress && ((event) => void (isRestOfDoubleTap(event) || onPress(event)))}
  />
);
