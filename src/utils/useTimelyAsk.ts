import { useEffect, useEffectEvent, useRef } from 'react';

import { useBankNews } from './bankNews';
import { useIsSeen } from './useIsSeen';

export type Occasion = {
  /** Identifies the question. */
  about: unknown;
  /** When it changes, the same question is asked again. */
  version?: unknown;
  /** Whether to ask on every visit of the page: for data that also changes without an order of the customer's. */
  everyVisit?: boolean | undefined;
  /** Whether a return from another app is no reason to ask: a list that was scrolled would lose its place. */
  keepsPlace?: boolean;
};

export type Asking = {
  /** Whether the question is new, the page is visited again with `everyVisit`, or `askAgain` was called. */
  isFirst: boolean;
  /** Whether this is a refresh in the background, which shows no spinner and no failure. */
  isQuiet: boolean;
};

type Asked = Occasion & { orders: number; looks: number; mustRepeat: boolean };

/**
 * Decides when a page asks the bank: when it is first seen, and again after any order. `ask` resolves to `false` if the
 * page must ask again on the next visit, as after a failure. While an order's outcome is uncertain, and when the customer
 * returns from another app, the page also refreshes in the background.
 */
export function useTimelyAsk(
  { about, version, everyVisit, keepsPlace }: Occasion,
  ask: (how: Asking) => Promise<boolean>,
) {
  const isSeen = useIsSeen();
  const { orders, looks: looksForOrder, returns } = useBankNews();
  const looks = looksForOrder + (keepsPlace ? 0 : returns); // both only grow, so the sum changes with either
  const asked = useRef<Asked>(undefined);
  const inFront = useRef(false);

  const askInTime = useEffectEvent(async () => {
    const last = asked.current;
    const isNew = !last || last.about !== about || last.version !== version || last.orders !== orders;
    const isQuiet = !isNew && last.looks !== looks;
    if (!isNew && !isQuiet && !last.mustRepeat) return;
    const own = { about, version, orders, looks, mustRepeat: false };
    asked.current = own;
    if (await ask({ isFirst: !last || last.about !== about, isQuiet })) return;
    if (isQuiet && !keepsPlace && !last.mustRepeat)
      own.looks = -1; // nobody asked for it, so the next visit repeats it quietly
    else own.mustRepeat = true;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them is a reason to look whether to ask
  useEffect(() => {
    inFront.current = isSeen;
    if (isSeen) void askInTime();
    else if (everyVisit) asked.current = undefined;
    else if (asked.current?.mustRepeat && !keepsPlace) asked.current.looks = looks; // the next visit shows a loader
    return () => {
      inFront.current = false;
    };
  }, [isSeen, about, version, orders, looks]);

  return {
    isInFront: () => inFront.current,
    /** Called when the page has loaded, and after a retry that failed. Decides whether the next visit asks again. */
    noteLoaded(isLoaded = true) {
      if (asked.current) asked.current.mustRepeat = !isLoaded;
    },
  };
}
