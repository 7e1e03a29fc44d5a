/**
 * For a list that the store holds, whoever asks for it. Of two questions under way the older one may be answered last:
 * its answer then stays out of the store. One that renews a part of the list takes no other's place: `isPart`.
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
