import SessionStore from '@/store/SessionStore';

/**
 * What a session asked the bank for concerns nobody after its end: the promise then stays open for good, and so nothing
 * is stored, shown or opened because of it. Who shares a promise between screens must not keep it for the next session.
 */
export function whileSessionLasts<Answer>(answer: Promise<Answer>): Promise<Answer> {
  const { token } = SessionStore.user;
  if (!token) return answer;
  return new Promise((resolve, reject) => {
    const isOpen = () => SessionStore.user.token === token;
    answer.then(
      (value) => isOpen() && resolve(value),
      (error) => isOpen() && reject(error),
    );
  });
}
