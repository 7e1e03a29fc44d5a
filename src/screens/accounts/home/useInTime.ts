import { useEffect, useState } from 'react';

import { useIsSeen } from '@/utils/useIsSeen';

/** After this long, an answer is ignored: it would shift the layout while the customer is reading. */
const PATIENCE_MS = 4000;

type Known<Answer> = { answer: Answer | undefined; loading?: boolean; hasFailed?: boolean };

/**
 * Returns an answer if it comes in time, `undefined` while the page waits for it, and `null` if it failed or is late. A
 * late answer counts from the next visit of the page on.
 */
export function useInTime<Answer>({
  answer,
  loading = true,
  hasFailed = false,
}: Known<Answer>): Answer | null | undefined {
  const isSeen = useIsSeen();
  const [isLate, setLate] = useState(false);
  const isWaiting = answer === undefined && loading && !hasFailed;
  useEffect(() => {
    if (!isWaiting) return isSeen ? undefined : setLate(false);
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, isSeen]);
  if (isLate) return null;
  return isWaiting ? undefined : (answer ?? null);
}
