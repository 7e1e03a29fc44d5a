import { useEffect, useState } from 'react';

/** So long the camera tries by itself. */
const WAIT_MS = 7500;

/** Whether the shutter is there: after a while of waiting, until the waiting ends. */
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
