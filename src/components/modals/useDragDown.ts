import { useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';

type Drag = {
  onMove: (distance: number) => void;
  /** Called when the finger is lifted, with its distance downwards and its speed in points per millisecond. */
  onEnd: (distance: number, speed: number) => void;
  /** A finger that moves less than this is still pressing. */
  threshold: number;
};

/** A finger that rests this long before it is lifted doesn't flick. */
const REST_MS = 80;

/** Returns handlers for a view that a finger pulls up and down. Buttons inside it can still be pressed. */
export function useDragDown(drag: Drag) {
  const latest = useRef(drag);
  useEffect(() => {
    latest.current = drag;
  });
  const [responder] = useState(() => {
    const starts = (_: unknown, { dx, dy }: { dx: number; dy: number }) =>
      Math.abs(dy) >= latest.current.threshold && Math.abs(dy) > Math.abs(dx);
    let lastMove = 0;
    return PanResponder.create({
      onMoveShouldSetPanResponder: starts,
      onMoveShouldSetPanResponderCapture: starts,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove(_, { dy }) {
        lastMove = performance.now();
        latest.current.onMove(dy);
      },
      onPanResponderRelease(_, { dy, vy }) {
        const rested = performance.now() - lastMove > REST_MS;
        latest.current.onEnd(dy, rested ? 0 : vy);
      },
      onPanResponderTerminate: () => latest.current.onEnd(0, 0),
    });
  });
  return responder.panHandlers;
}
