import type { ComponentProps } from 'react';
import { Pressable as ReactNativePressable } from 'react-native';

import { isRestOfDoubleTap } from './isRestOfDoubleTap';

/** React Native's, but deaf to the rest of a double tap. Whatever is pressed in this app is made of it. */
export const Pressable = ({ onPress, ...rest }: ComponentProps<typeof ReactNativePressable>) => (
  <ReactNativePressable
    {...rest}
    onPress={onPress && ((event) => void (isRestOfDoubleTap(event) || onPress(event)))}
  />
);
