import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent } from 'react-native';

/** A shorter movement isn't a slide yet: the page may still scroll. */
const THRESHOLD = 4;

/**
 * Returns handlers for a view that a finger or a mouse slides sideways, and the distance so far. On release, the
 * distance is reset to 0 and `onRelease` is called with its last value.
 */
export function useSlide(enabled: boolean, onRelease: (distance: number) => void) {
  const [distance] = useState(() => new Animated.Value(0));
  const start = useRef({ x: 0, y: 0 });

  const remember = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    start.current = { x: pageX, y: pageY };
    return false;
  };
  const travelled = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.current.x;
  const sideways = (event: GestureResponderEvent) => {
    const x = Math.abs(travelled(event));
    return enabled && x >= THRESHOLD && x > Math.abs(event.nativeEvent.pageY - start.current.y);
  };

  const handlers = {
    onStartShouldSetResponderCapture: remember,
    onMoveShouldSetResponder: sideways,
    onResponderGrant: () => true, // from here on nothing around it scrolls
    onResponderTerminationRequest: () => false,
    onResponderMove: (event: GestureResponderEvent) => distance.setValue(travelled(event)),
    onResponderTerminate: () => distance.setValue(0),
    onResponderRelease(event: GestureResponderEvent) {
      distance.setValue(0);
      onRelease(travelled(event));
    },
  };
  return { distance, handlers };
}
