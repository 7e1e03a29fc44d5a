import { useEffect, useEffectEvent, useRef } from 'react';

import { useBankNews } from './bankNews';
import { useIsSeen } from './useIsSeen';

export type Occasion = {
  /** Names what is asked. */
  about: unknown;
  /** When it changes, the same is asked again. */
  version?: unknown;
  /** What can change without any order of the customer's is asked each time that the page is seen. */
  everyVisit?: boolean | undefined;
};

export type Asking = {
  /** Nothing has been asked yet since the customer came here. */
  isFirst: boolean;
  /** Nobody waits for the answer. */
  isQuiet: boolean;
};

type Asked = Occasion & { orders: number; looks: number; mustRepeat: boolean };

/**
 * When a page asks the bank: once it is seen, and again as soon as it is seen after any order. `ask` tells whether that
 * will do: after a failure, or an answer that nobody was there to hear, the page asks again when it is next seen. While
 * the bank may still be at work on an order, it looks again quietly.
 */
export function useTimelyAsk(
  { about, version, everyVisit }: Occasion,
  ask: (how: Asking) => Promise<boolean>,
) {
  const isSeen = useIsSeen();
  const { orders, looks } = useBankNews();
  const asked = useRef<Asked>(undefined);
  const inFront = useRef(false);

  const askInTime = useEffectEvent(async () => {
    const last = asked.current;
    const isNew = !last || last.about !== about || last.version !== version || last.orders !== orders;
    const isQuiet = !isNew && last.looks !== looks;
    if (!isNew && !isQuiet && !last.mustRepeat) return;
    const own = { about, version, orders, looks, mustRepeat: false };
    asked.current = own;
    own.mustRepeat = !(await ask({ isFirst: last?.about !== about, isQuiet }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them is a reason to look whether to ask
  useEffect(() => {
    inFront.current = isSeen;
    if (isSeen) void askInTime();
    else if (everyVisit) asked.current = undefined;
    return () => {
      inFront.current = false;
    };
  }, [isSeen, about, version, orders, looks]);

  return { isInFront: () => inFront.current };
}
