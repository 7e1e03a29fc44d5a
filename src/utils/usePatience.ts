import { useEffect, useState } from 'react';

import { PATIENCE_MS } from './inTime';
import { useIsSeen } from './useIsSeen';

/** Lets a page wait a few seconds for what is loading: then `isWaiting` ends. `waitAgain` restarts that time. */
export function usePatience(isLoading = true) {
  const isSeen = useIsSeen();
  const [isOver, setOver] = useState(false);
  if (isOver && !isLoading) setOver(false);
  useEffect(() => {
    if (!isLoading || !isSeen || isOver) return undefined; // a page that was never seen hasn't asked yet
    const timer = setTimeout(() => setOver(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isLoading, isSeen, isOver]);
  return { isWaiting: isLoading && !isOver, waitAgain: () => setOver(false) };
}
