import { useEffect, useState } from 'react';

/** How long the camera waits before the shutter button appears. */
const WAIT_MS = 7500;

/** Returns whether to show the shutter button: only after a while, and until `isWaiting` ends. */
export function useShutterTimer(isWaiting: boolean): boolean {
  const [shown, setShown] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setShown(true), WAIT_MS);
    return () => {
      clearTimeout(timer);
      setShown(false);
    };
  }, [isWaiting]);
  return shown;
}
