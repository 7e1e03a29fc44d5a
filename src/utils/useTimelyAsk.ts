import { useEffect, useEffectEvent, useRef } from 'react';

import { bankNews, useBankNews } from './bankNews';
import { PATIENCE_MS } from './inTime';
import { useIsSeen } from './useIsSeen';

/** In this time after the bank's answer to an order, the phone has stored its own part of the change. */
const STORED_MS = 1000;

export type Occasion = {
  /** What the question is about. Needed only if that can change: a new value is a new question. */
  about?: unknown;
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

type Asked = Occasion & {
  isFirst: boolean;
  orders: number;
  looks: number;
  at: number;
  state: 'loading' | 'loaded' | 'failed';
};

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

  /** Asks with a loader. */
  async function load({ isFirst }: { isFirst: boolean }): Promise<void> {
    const own: Asked = {
      about,
      version,
      isFirst,
      orders: bankNews().orders, // not this render's: a page may keep `reload` until its order has ended
      looks,
      at: Date.now(),
      state: 'loading',
    };
    asked.current = own;
    own.state = (await ask({ isFirst, isQuiet: false })) ? 'loaded' : 'failed';
  }

  /** Asks in the background. Unless that succeeds, the next visit tries again. */
  async function refresh(last: Asked): Promise<void> {
    if (await ask({ isFirst: false, isQuiet: true })) Object.assign(last, { looks, state: 'loaded' });
    else if (keepsPlace) last.state = 'failed'; // a scrolled list would refuse the next refresh, too
  }

  const askInTime = useEffectEvent(({ isVisit }: { isVisit: boolean }) => {
    const last = asked.current;
    const isNew = !last || last.about !== about || last.version !== version || last.orders !== orders;
    if (isNew || (isVisit && last.state === 'failed')) void load({ isFirst: !last || last.about !== about });
    else if (last.looks !== looks && last.state !== 'loading') void refresh(last);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them is a reason to look whether to ask
  useEffect(() => {
    const isVisit = isSeen && !inFront.current;
    inFront.current = isSeen;
    if (isSeen) askInTime({ isVisit });
    else if (everyVisit) asked.current = undefined;
  }, [isSeen, about, version, orders, looks]);
  useEffect(
    () => () => {
      inFront.current = false;
    },
    [],
  );

  return {
    isInFront: () => inFront.current,
    /**
     * Loads the page again. Impatient customers join the last call, since it may be about to end. They don't join one that
     * an order has just started, since it may have read the phone too early.
     */
    reload() {
      const { state, isFirst, at = 0 } = asked.current ?? {};
      const waited = Date.now() - at;
      const canJoin = state === 'loading' && (isFirst || waited >= STORED_MS) && waited < 2 * PATIENCE_MS;
      if (!canJoin) void load({ isFirst: true });
    },
  };
}
