import { useState } from 'react';

/** `loading` is on while the page waits for something, which tells of its own failures. */
export function useLoading() {
  const [loading, setLoading] = useState(false);

  function waitFor<Result>(work: Promise<Result>): Promise<Result> {
    setLoading(true);
    return work.finally(() => setLoading(false));
  }

  return { loading, waitFor };
}
