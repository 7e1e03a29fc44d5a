import SessionStore from '@/store/SessionStore';
import { bankNews } from '@/utils/bankNews';
import { noop } from '@/utils/noop';

/**
 * One answer for all pages that ask, until the customer orders something or leaves; `isAnew` is for who pulls a page down.
 * A failure isn't kept, nor is an answer that lacks something.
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
