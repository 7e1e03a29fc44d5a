import SessionStore from '@/store/SessionStore';
import { bankNews } from '@/utils/bankNews';
import { shared } from '@/utils/openCalls';

/**
 * Caches an answer for all pages until the next order, the next return from another app or the end of the session.
 * `isAnew` skips the cache. Failures aren't cached, and incomplete answers (`isWhole`) are only for callers with
 * `mayLackParts`.
 */
export function untilNews<Answer>(ask: () => Promise<Answer>, isWhole = (_: Answer): boolean => true) {
  let known: { news: unknown; token: unknown; answer: Promise<Answer>; lacksParts: boolean } | undefined;
  return function answer({ isAnew = false, mayLackParts = false } = {}): Promise<Answer> {
    const news = bankNews();
    const { token } = SessionStore.user;
    const isFresh = known?.news === news && known.token === token;
    if (!isAnew && known && isFresh && (mayLackParts || !known.lacksParts)) return known.answer;
    const own = { news, token, answer: shared(ask), lacksParts: false };
    known = own;
    own.answer.then(
      (told) => {
        own.lacksParts = !isWhole(told);
      },
      () => {
        if (known === own) known = undefined;
      },
    );
    return own.answer;
  };
}
