import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/**
 * Tells how far a finger is from the left edge of the view that it touched. `locationX` only tells that at the start of a
 * touch: once the finger has drifted off the view, it is relative to another one.
 */
export function useFingerX() {
  const edge = useRef(0);
  return {
    /** Called at the start of each touch. */
    start({ nativeEvent }: GestureResponderEvent): void {
      edge.current = nativeEvent.pageX - nativeEvent.locationX;
    },
    read: ({ nativeEvent }: GestureResponderEvent): number => nativeEvent.pageX - edge.current,
  };
}
