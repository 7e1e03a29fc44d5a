import { useEffect, useRef, useState } from 'react';

import { tellServiceFailure } from './tellServiceFailure';

/**
 * Calls the bank for a screen: with a flag for its loader, and the failure told. A failed call gives `undefined`, which
 * no service answers; so does one that ends after the customer has left the screen, and is told to nobody.
 */
export function useInvokeService<Arguments extends unknown[], Answer>(
  service: (...sent: Arguments) => Promise<Answer>,
  onError?: (error: unknown) => void,
) {
  const [running, setRunning] = useState(0);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function invoke(...sent: Arguments): Promise<Answer | undefined> {
    setRunning((count) => count + 1);
    const answer = await service(...sent).catch((error) => {
      if (isOpen.current) tellServiceFailure(error, onError);
      return undefined;
    });
    setRunning((count) => count - 1);
    return isOpen.current ? answer : undefined;
  }
  return { loading: running > 0, invoke };
}
