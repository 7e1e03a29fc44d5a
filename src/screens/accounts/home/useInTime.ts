import { useEffect, useState } from 'react';

/** What comes later than this would push away what the customer is reading. */
const PATIENCE_MS = 4000;

type Known<Answer> = { answer?: Answer | undefined; loading: boolean; hasFailed: boolean };

/** Nothing until there is an answer; null for none, for a failure and for one that has kept the page waiting. */
export function useInTime<Answer>({ answer, loading, hasFailed }: Known<Answer>): Answer | null | undefined {
  const [isLate, setLate] = useState(false);
  const isWaiting = answer === undefined && loading && !hasFailed;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  if (isWaiting && !isLate) return undefined;
  return isLate ? null : (answer ?? null);
}
