import { useState } from 'react';

/** A flag that is on while an operation runs. The operation tells of its own failures. */
export function useLoading() {
  const [loading, setLoading] = useState(false);

  async function run<Result>(operation: () => Promise<Result>): Promise<Result> {
    setLoading(true);
    const result = await operation();
    setLoading(false);
    return result;
  }

  return { loading, run };
}
