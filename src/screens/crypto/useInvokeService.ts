import { currentPage } from '@/utils/currentPage';
import { useLoading } from '@/utils/useLoading';

import { tellServiceFailure } from './tellServiceFailure';

/**
 * Calls a service for a screen, with `loading` for its loader. If the call fails, `invoke` reports that and resolves to
 * `undefined`. Once the customer has left the screen, it always resolves to `undefined`, and reports nothing.
 */
export function useInvokeService<Arguments extends unknown[], Answer>(
  service: (...sent: Arguments) => Promise<Answer>,
  onError?: (error: unknown) => void,
) {
  const { loading, waitFor } = useLoading();

  async function invoke(...sent: Arguments): Promise<Answer | undefined> {
    const asked = currentPage();
    const answer = await waitFor(service(...sent)).catch((error) => {
      if (currentPage() === asked) tellServiceFailure(error, onError);
      return undefined;
    });
    return currentPage() === asked ? answer : undefined;
  }
  return { loading, invoke };
}
