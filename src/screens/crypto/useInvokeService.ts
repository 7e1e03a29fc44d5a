import { useEffect, useRef, useState } from 'react';

import { tellServiceFailure } from './tellServiceFailure';

/**
 * Calls a service for a screen, with `loading` for its loader. If the call fails, `invoke` reports that and resolves to
 * `undefined`. Once the customer has left the screen, it always resolves to `undefined`, and reports nothing.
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
