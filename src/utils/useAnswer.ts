import { useEffect, useRef, useState } from 'react';

import { bankNews } from './bankNews';
import { PATIENCE_MS } from './inTime';
import { noop } from './noop';
import { briefly, cancellable } from './openCalls';
import { type Asking, type Occasion, useTimelyAsk } from './useTimelyAsk';

type Question<Answer> = Occasion & {
  /**
   * For what the page can do without. When it takes long, `loading` ends, and `hasFailed` offers a retry. The call goes on
   * for half a minute, and a late answer still shows. Where it would move what customers are about to press, pass the
   * result to `useUnlessLate`.
   */
  isOptional?: boolean;
  /** For data that an order hardly changes: after one, the old answer stays even if the refresh fails. */
  lasts?: boolean;
  /** For data that no order changes, such as promotions: once loaded, it isn't refreshed in the background. */
  isFixed?: boolean;
  /** What the question is about. Needed only if that can change: a new value drops the old answer, even on its way. */
  about?: string | number | boolean | undefined;
  /** Must have no side effects: every refresh calls it, while the customer is busy on the page. */
  ask: () => Promise<Answer>;
  /**
   * Saves the answer outside the page, for instance in the store. Every refresh calls it again, so it must not
   * overwrite what the customer has chosen meanwhile. Never gets a stale answer.
   */
  keep?: (answer: Answer) => void;
  /**
   * For what the customer notices: navigation, sheets, messages. Called with the first answer, once the page is in
   * front. Called again only after `askAgain`, a new `about` or, with `everyVisit`, on the next visit.
   */
  onFirst?: (answer: Answer) => void;
  /**
   * Reports a failure in the same way, and only once until an answer comes. Needed only where the customer would miss
   * the answer and the page has no `RetryLink`. Default: `stale.tell` for a refresh that leaves an old answer. Isn't
   * called for an optional answer that was late already, unless an old one passes for it.
   */
  onFailure?: (error: unknown, asking: Asking) => void;
};

/** Tells customers that a refresh has failed, so that they don't take the old answer for a new one. Set by `startUp`. */
export const stale = { tell: noop };

type Running = Asking & {
  at: number;
  /** The number of orders when the bank was asked. After another one, the answer is stale. */
  orders: number;
  /** Whether the page shows what it has, although this answer is still to come. */
  isLate: boolean;
  clock?: ReturnType<typeof setTimeout>;
  cancel: () => void;
};

type Known<Answer> = {
  about: unknown;
  answer?: Answer;
  /** The number of orders when the bank was asked for `answer`, which a later order makes stale. */
  orders?: number;
  loading: boolean;
  hasFailed: boolean;
};

/**
 * Loads what a page shows from the bank: when the page is first seen, whenever the question changes, and again after an
 * order or a failure (`useTimelyAsk`). The old answer stays while the new one is loading.
 */
export function useAnswer<Answer>({
  ask,
  keep = noop,
  onFirst,
  onFailure,
  isOptional = false,
  isFixed = false,
  lasts = isFixed,
  ...occasion
}: Question<Answer>) {
  const { about } = occasion;
  const nothing: Known<Answer> = { about, loading: true, hasFailed: false };
  const [known, draw] = useState(nothing);
  const request = useRef<Running>(undefined);
  const isOpen = useRef(false);
  const heard = useRef({ answer: false, failure: false });
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Resolves to `false` when the page has to ask again: see `useTimelyAsk`. */
  async function askFor({ isFirst, isQuiet }: Asking): Promise<boolean> {
    const running = request.current;
    if (isQuiet && running && Date.now() - running.at < PATIENCE_MS) return false; // another refresh is on its way
    if (isQuiet && isFixed && known.answer !== undefined && !known.hasFailed) return true;
    if (isFirst) heard.current = { answer: false, failure: false };
    const { orders } = bankNews();
    running?.cancel(); // nobody waits for it any more, and five that hang would block all calls of a phone
    const { answer: asked, cancel } = cancellable(isOptional ? () => briefly(ask) : ask);
    const own: Running = { isFirst, isQuiet, at: Date.now(), orders, isLate: false, cancel };
    request.current = own;
    if (!isQuiet) showLoader(own);
    const told = await asked.then(
      (answer) => ({ answer }),
      (error: unknown) => ({ error }),
    );
    clearTimeout(own.clock);
    if (request.current !== own || !isOpen.current) return false;
    request.current = undefined;
    if (bankNews().orders !== orders) return true; // outdated on its way: the page asks again once it is seen
    if ('answer' in told) return take(told.answer, own);
    fail(told.error, own);
    return false;
  }

  function showLoader(own: Running): void {
    own.isLate = false;
    draw((before) => (before.about === about ? { ...before, loading: true } : nothing));
    clearTimeout(own.clock);
    if (isOptional) own.clock = setTimeout(() => goOnWithout(own), PATIENCE_MS);
  }

  function goOnWithout(own: Running): void {
    if (request.current !== own || !isOpen.current) return;
    own.isLate = true;
    showFailure(own, { isOver: false });
  }

  function showFailure({ isQuiet, orders }: Running, { isOver }: { isOver: boolean }): void {
    draw((before) => {
      const kept = before.about === about && (lasts || before.orders === orders) ? before : nothing;
      const isFailure = !isQuiet && (isOver || kept.answer === undefined);
      return { ...kept, loading: false, hasFailed: isFailure || before.hasFailed };
    });
  }

  function take(answer: Answer, { orders }: Running): boolean {
    keep(answer);
    draw({ ...nothing, answer, orders, loading: false });
    heard.current.failure = false;
    if (onFirst && !heard.current.answer) {
      if (!isInFront()) return false; // the page asks again once it is in front
      heard.current.answer = true;
      onFirst(answer);
    }
    return true;
  }

  function fail(error: unknown, own: Running): void {
    const hadAnswer = known.about === about && known.orders === own.orders && known.answer !== undefined;
    const passesForNew = hadAnswer && !lasts && !occasion.everyVisit; // nobody asked for a refresh of the others
    showFailure(own, { isOver: true });
    const isPast = own.isLate && !passesForNew; // nobody waits for it any more
    if (own.isQuiet || isPast || heard.current.failure || !isInFront()) return;
    heard.current.failure = true;
    if (onFailure) onFailure(error, own);
    else if (passesForNew) stale.tell();
  }
  const { isInFront, reload } = useTimelyAsk(occasion, askFor);

  function askAgain(): void {
    const running = request.current;
    if (running) {
      // Customers who join the call wait for it once more, and a failure has to be reported to them.
      running.isFirst = true;
      showLoader(running);
    }
    reload();
  }

  const { answer, loading, hasFailed } = known.about === about ? known : nothing;
  return { answer, loading, hasFailed, askAgain };
}
