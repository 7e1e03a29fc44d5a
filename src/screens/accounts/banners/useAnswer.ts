import { useEffect, useState } from 'react';

import { timeout } from '@/utils/wait';

/** A banner that comes later than this would push away what the customer is reading. */
const PATIENCE_MS = 3000;

/** Asks once. Nothing until there is an answer; null for none, for a failure and for one that keeps us waiting. */
export function useAnswer<Answer>(ask: () => Promise<Answer | null>): Answer | null | undefined {
  const [answer, setAnswer] = useState<Answer | null>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it asks once
  useEffect(() => {
    const late = timeout(PATIENCE_MS).then(() => null);
    void Promise.race([ask().catch(() => null), late]).then(setAnswer);
  }, []);
  return answer;
}
