import { useEffect, useRef, useState } from 'react';

import { bankNews, useBankNews } from './bankNews';
import { noop } from './noop';
import { type Asking, type Occasion, useTimelyAsk } from './useTimelyAsk';

type Question<Answer> = Occasion & {
  /** For what no order changes: after one, the answer stays on the page even when asking again fails. */
  lasts?: boolean;
  /** Names what is asked: an answer to anything else is dropped, also when it comes late. */
  about: string;
  /** Only asks, since that happens again and again while the customer is busy on the page. */
  ask: () => Promise<Answer>;
  /**
   * Keeps the answer outside the page, as in the store. Called again after every order: it may not overwrite what the
   * customer has chosen meanwhile. An outdated answer doesn't get here.
   */
  keep?: (answer: Answer) => void;
  /**
   * What opens, leads or tells. It hears the first answer, as soon as the customer looks at the page, and after that only
   * what they ask for themselves; with `everyVisit`, the first of each.
   */
  onFirst?: (answer: Answer) => void;
  /**
   * Says what went wrong, in the same way: not once more before there has been an answer. Needed only where the answer is
   * missed, and no `RetryLink` stands for it.
   */
  onFailure?: (error: unknown) => void;
};

type Known<Answer> = {
  about: string;
  /** How many orders the customer had given when it was asked: what was told before the last one is no answer. */
  orders: number;
  answer?: Answer;
  loading: boolean;
  hasFailed: boolean;
};

/**
 * What the bank answers: asked when the page is first seen, whenever the question changes, and again when the page is
 * seen after an order or a failure (`useTimelyAsk`). An old answer stays while the new one is on its way.
 */
export function useAnswer<Answer>({
  ask,
  keep = noop,
  onFirst,
  onFailure = noop,
  lasts = false,
  ...occasion
}: Question<Answer>) {
  const { about } = occasion;
  const { orders } = useBankNews();
  const nothing: Known<Answer> = { about, orders, loading: true, hasFailed: false };
  const [known, draw] = useState(nothing);
  const request = useRef<object>(undefined);
  const isOpen = useRef(false);
  const heard = useRef({ answer: false, failure: false });
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Tells whether that will do, for `useTimelyAsk`. */
  async function askFor({ isFirst, isQuiet }: Asking): Promise<boolean> {
    if (isQuiet && request.current) return false; // the customer may be waiting for that answer
    if (isFirst) heard.current = { answer: false, failure: false };
    const own = {};
    const ordersBefore = bankNews().orders;
    request.current = own;
    if (!isQuiet) draw((before) => (before.about === about ? { ...before, loading: true } : nothing));
    const told = await ask().then(
      (answer) => ({ answer }),
      (error: unknown) => ({ error }),
    );
    if (request.current !== own || !isOpen.current) return true; // nobody waits for it any more
    request.current = undefined;
    if (bankNews().orders !== ordersBefore) return true; // outdated on its way: the page asks again once it is seen
    if ('answer' in told) return take(told.answer);
    fail(told.error, isQuiet);
    return false;
  }

  function take(answer: Answer): boolean {
    keep(answer);
    draw({ ...nothing, answer, loading: false });
    heard.current.failure = false;
    if (!onFirst || heard.current.answer) return true;
    if (!isInFront()) return false; // the page asks again once there is somebody to hear it
    heard.current.answer = true;
    onFirst(answer);
    return true;
  }

  function fail(error: unknown, isQuiet: boolean): void {
    draw((before) => ({
      ...(before.about === about && (lasts || before.orders === orders) ? before : nothing),
      loading: false,
      hasFailed: !isQuiet || before.hasFailed,
    }));
    if (isQuiet || heard.current.failure || !isInFront()) return;
    heard.current.failure = true;
    onFailure(error);
  }
  const { isInFront } = useTimelyAsk(occasion, askFor);

  const { answer, loading, hasFailed } = known.about === about ? known : nothing;
  return { answer, loading, hasFailed, askAgain: () => void askFor({ isFirst: true, isQuiet: false }) };
}
