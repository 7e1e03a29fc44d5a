import { useEffect, useState } from 'react';

import { PATIENCE_MS } from './inTime';
import { useIsSeen } from './useIsSeen';

export type Asked = {
  about: string;
  answer: unknown;
  loading: boolean;
  hasFailed: boolean;
  refresh: () => void;
};

/**
 * Wraps a `useAnswer` whose answer the page can do without: `useOptional(useAnswer({ …, ask: () => briefly(ask) }))`.
 * When it takes too long, `loading` ends and `hasFailed` offers a retry, so that the page never waits longer than
 * `PATIENCE_MS`. The call goes on, and a late answer still shows, where it must not move anything.
 */
export function useOptional<Answer extends Asked>(asked: Answer): Answer & { askAgain: () => void } {
  const { about, answer, loading, hasFailed } = asked;
  const isSeen = useIsSeen();
  const [late, setLate] = useState<string>();
  const [tries, setTries] = useState(0);
  const isLate = late === about && loading;
  if (late !== undefined && !isLate) setLate(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies(tries): each retry may take as long as the first try
  useEffect(() => {
    if (!loading || !isSeen) return undefined; // a page that was never seen hasn't asked yet
    const timer = setTimeout(() => setLate(about), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [about, loading, isSeen, tries]);

  /** Cancels the late call: five that hang would block all others of a phone. */
  function askAgain() {
    setLate(undefined);
    setTries((before) => before + 1);
    asked.refresh();
  }
  return {
    ...asked,
    loading: loading && !isLate,
    hasFailed: hasFailed || (isLate && answer === undefined),
    askAgain,
    refresh: askAgain,
  };
}
