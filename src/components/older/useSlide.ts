import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent } from 'react-native';

/** Movement below this is no slide yet: the page may still want to scroll. */
const THRESHOLD = 4;

/**
 * Handlers for a view that a finger or a mouse slides sideways, and how far it is. It is back at 0 as soon as it is
 * let go; `onRelease` learns how far it had come.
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
