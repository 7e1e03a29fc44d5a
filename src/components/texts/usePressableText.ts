import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isRestOfDoubleTap } from '@/components/buttons/isRestOfDoubleTap';

/** Returns the props that make a text pressable, and dim it while it is pressed. */
export function usePressableText(onPress: (() => void) | undefined) {
  const [pressed, setPressed] = useState(false);
  if (!onPress) return undefined;
  return {
    accessibilityRole: 'button' as const,
    onPress: (event: GestureResponderEvent) => void (isRestOfDoubleTap(event) || onPress()),
    onPressIn: () => setPressed(true),
    onPressOut: () => setPressed(false),
    style: pressed && { opacity: 0.7 },
  };
}
