import { useRef } from 'react';

/** Maximum time from lifting the finger until `onPress` is called for the same touch. */
const SAME_TOUCH_MS = 300;

/**
 * Acts as soon as a finger touches, before it is lifted. A screen reader presses without touching: for it the press
 * itself counts.
 */
export function useTouchPress(onPress: () => void) {
  const touchEnd = useRef(Number.NEGATIVE_INFINITY);
  return {
    onPressIn() {
      touchEnd.current = Number.POSITIVE_INFINITY;
      onPress();
    },
    onPressOut() {
      touchEnd.current = performance.now();
    },
    onPress() {
      if (performance.now() - touchEnd.current > SAME_TOUCH_MS) onPress();
    },
  };
}
