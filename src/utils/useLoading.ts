import { useState } from 'react';

export type WaitFor = <Result>(work: Promise<Result>) => Promise<Result>;

/** `loading` is true while a promise given to `waitFor` is pending. Its failures are the caller's to handle. */
export function useLoading() {
  const [loading, setLoading] = useState(false);

  function waitFor<Result>(work: Promise<Result>): Promise<Result> {
    setLoading(true);
    return work.finally(() => setLoading(false));
  }

  return { loading, waitFor };
}
