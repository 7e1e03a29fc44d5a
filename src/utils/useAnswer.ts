import { useEffect, useRef, useState } from 'react';

import { bankNews, useBankNews } from './bankNews';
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
  /** Whether the page shows what it has, although this answer is still to come. */
  isLate: boolean;
  clock?: ReturnType<typeof setTimeout>;
  cancel: () => void;
};

type Known<Answer> = {
  about: unknown;
  /** The number of orders when the bank was asked: after another one, the answer is stale. */
  orders: number;
  answer?: Answer;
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
  const { orders } = useBankNews();
  const nothing: Known<Answer> = { about, orders, loading: true, hasFailed: false };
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
    const hangs = running?.isQuiet && Date.now() - running.at > PATIENCE_MS;
    if (isQuiet && running && !hangs) return false; // the customer may be waiting for that answer
    if (isQuiet && isFixed && known.answer !== undefined && !known.hasFailed) return true;
    if (isFirst) heard.current = { answer: false, failure: false };
    const ordersBefore = bankNews().orders;
    running?.cancel(); // nobody waits for it any more, and five that hang would block all calls of a phone
    const { answer: asked, cancel } = cancellable(isOptional ? () => briefly(ask) : ask);
    const own: Running = { isFirst, isQuiet, at: Date.now(), isLate: false, cancel };
    request.current = own;
    if (!isQuiet) showLoader(own);
    const told = await asked.then(
      (answer) => ({ answer }),
      (error: unknown) => ({ error }),
    );
    clearTimeout(own.clock);
    if (request.current !== own || !isOpen.current) return false;
    request.current = undefined;
    if (bankNews().orders !== ordersBefore) return true; // outdated on its way: the page asks again once it is seen
    if ('answer' in told) return take(told.answer);
    fail(told.error, own);
    return false;
  }

  function showLoader(own: Running): void {
    own.isQuiet = false;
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

  function showFailure({ isQuiet }: Running, { isOver }: { isOver: boolean }): void {
    draw((before) => {
      const kept = before.about === about && (lasts || before.orders === orders) ? before : nothing;
      const isFailure = !isQuiet && (isOver || kept.answer === undefined);
      return { ...kept, loading: false, hasFailed: isFailure || before.hasFailed };
    });
  }

  function take(answer: Answer): boolean {
    keep(answer);
    draw({ ...nothing, answer, loading: false });
    heard.current.failure = false;
    if (onFirst && !heard.current.answer) {
      if (!isInFront()) return false; // the page asks again once it is in front
      heard.current.answer = true;
      onFirst(answer);
    }
    return true;
  }

  function fail(error: unknown, own: Running): void {
    const hadAnswer = known.about === about && known.orders === orders && known.answer !== undefined;
    const passesForNew = hadAnswer && !lasts && !occasion.everyVisit; // nobody asked for a refresh of the others
    showFailure(own, { isOver: true });
    const isPast = own.isLate && !passesForNew; // nobody waits for it any more
    if (own.isQuiet || isPast || heard.current.failure || !isInFront()) return;
    heard.current.failure = true;
    if (onFailure) onFailure(error, own);
    else if (passesForNew) stale.tell();
  }
  const { isInFront, reload } = useTimelyAsk(occasion, askFor);

  /** Loads the answer again. Impatient customers join a call for an optional one, which may be about to end. */
  function askAgain(): void {
    const running = request.current;
    if (isOptional && running && Date.now() - running.at < 2 * PATIENCE_MS) {
      running.isFirst = true; // now they are waiting for it, so a failure has to be reported
      showLoader(running);
    } else reload();
  }

  const { answer, loading, hasFailed } = known.about === about ? known : nothing;
  return { answer, loading, hasFailed, askAgain };
}
