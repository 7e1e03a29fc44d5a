import { useState } from 'react';

import { currentPage } from '@/utils/currentPage';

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

  async function invoke(...sent: Arguments): Promise<Answer | undefined> {
    const asked = currentPage();
    setRunning((count) => count + 1);
    const answer = await service(...sent).catch((error) => {
      if (currentPage() === asked) tellServiceFailure(error, onError);
      return undefined;
    });
    setRunning((count) => count - 1);
    return currentPage() === asked ? answer : undefined;
  }
  return { loading: running > 0, invoke };
}
