import SessionStore from '@/store/SessionStore';
import { bankNews } from '@/utils/bankNews';
import { noop } from '@/utils/noop';

/**
 * Caches an answer for all pages until the next order or the end of the session. `isAnew` skips the cache. Failures and
 * incomplete answers (`isWhole`) aren't cached.
 */
export function untilNews<Answer>(ask: () => Promise<Answer>, isWhole = (_: Answer): boolean => true) {
  let known: { news: unknown; token: unknown; answer: Promise<Answer> } | undefined;
  return function answer({ isAnew = false } = {}): Promise<Answer> {
    const news = bankNews();
    const { token } = SessionStore.user;
    if (!isAnew && known?.news === news && known.token === token) return known.answer;
    const own = { news, token, answer: ask() };
    known = own;
    own.answer
      .then(isWhole, () => false)
      .then((isKept) => {
        if (!isKept && known === own) known = undefined;
      }, noop);
    return own.answer;
  };
}
