import { useRef } from 'react';

const PAUSE_MS = 500;

/** Lets one press through and then none for a moment, so that an impatient finger doesn't act twice. */
export function usePressGuard(onPress: () => void, pauseMs = PAUSE_MS): () => void {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    if (now - lastPress.current < pauseMs) return;
    lastPress.current = now;
    onPress();
  };
}
