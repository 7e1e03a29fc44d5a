import { useEffect, useState } from 'react';

import { useIsSeen } from '@/utils/useIsSeen';

/** An answer that comes later than this would push away what the customer is reading. */
const PATIENCE_MS = 4000;

type Known<Answer> = { answer: Answer | undefined; loading?: boolean; hasFailed?: boolean };

/**
 * Returns `undefined` while the page waits for an answer, and `null` without one: after a failure, or once it is late. A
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
