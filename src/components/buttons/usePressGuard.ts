import { useRef } from 'react';

const PAUSE_MS = 500;

/** Lets one press through and then none for half a second, so that an impatient finger doesn't act twice. */
export function usePressGuard(onPress: () => void): () => void {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    if (now - lastPress.current < PAUSE_MS) return;
    lastPress.current = now;
    onPress();
  };
}
