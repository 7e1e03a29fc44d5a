import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Question<Answer> = {
  /** Names what is asked: an answer to anything else is dropped, also when it comes late. */
  about: string;
  /** When it changes, the same is asked again, and the old answer stays until the new one is there. */
  version?: unknown;
  ask: () => Promise<Answer>;
  /** Says what went wrong. */
  onFailure: (error: unknown) => void;
};

type Known<Answer> = { about: string; answer?: Answer; loading: boolean };

/** What the bank answers, asked when the owner first shows and whenever the question changes. */
export function useAnswer<Answer>({ about, version, ask, onFailure }: Question<Answer>) {
  const [known, keep] = useState<Known<Answer>>({ about, loading: true });
  const request = useRef<object>(undefined);

  function askAgain() {
    const own = {};
    request.current = own;
    const end = (change: (before: Known<Answer>) => Known<Answer>) => {
      if (request.current === own) keep(change);
    };
    keep((before) => (before.about === about ? { ...before, loading: true } : { about, loading: true }));
    ask().then(
      (answer) => end(() => ({ about, answer, loading: false })),
      (error) => {
        if (request.current === own) onFailure(error);
        end((before) => ({ ...before, loading: false }));
      },
    );
  }

  const start = useEffectEvent(askAgain);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the question is asked anew when one of them changes
  useEffect(() => {
    start();
    return () => {
      request.current = undefined;
    };
  }, [about, version]);

  const isCurrent = known.about === about;
  return {
    answer: isCurrent ? known.answer : undefined,
    loading: !isCurrent || known.loading,
    askAgain,
  };
}
