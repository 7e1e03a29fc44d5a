import SessionStore from '@/store/SessionStore';

/**
 * Never settles if the session ends before the answer comes, so that nothing is stored, shown or opened after a logout.
 * Don't cache the promise for the next session.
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
