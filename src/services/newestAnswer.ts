/**
 * Prevents a race between requests for a list in the store: an answer that comes after that of a newer request isn't
 * stored. `isPart` marks a request that refreshes only a part of the list, and so outdates no other.
 */
export function newestAnswer<Answer>(keep: (answer: Answer) => void) {
  let asked = 0;
  let kept = 0;
  return async function ask(question: () => Promise<Answer>, { isPart = false } = {}): Promise<Answer> {
    asked += 1;
    const own = asked;
    const answer = await question();
    if (own > kept) {
      if (!isPart) kept = own;
      keep(answer);
    }
    return answer;
  };
}
