/**
 * For a list that the store holds, whoever asks for it. Of two questions under way the older one may be answered last:
 * its answer then stays out of the store.
 */
export function newestFirst<Answer>(keep: (answer: Answer) => void) {
  let asked = 0;
  let kept = 0;
  return async function ask(question: () => Promise<Answer>): Promise<Answer> {
    asked += 1;
    const own = asked;
    const answer = await question();
    if (own > kept) {
      kept = own;
      keep(answer);
    }
    return answer;
  };
}
