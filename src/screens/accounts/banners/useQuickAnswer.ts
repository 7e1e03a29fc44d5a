import { useAnswer } from '@/utils/useAnswer';
import { timeout } from '@/utils/wait';

/** A banner that comes later than this would push away what the customer is reading. */
const PATIENCE_MS = 3000;

/** Nothing until there is an answer; null for none, for a failure and for one that keeps us waiting. */
export function useQuickAnswer<Answer>(ask: () => Promise<Answer | null>): Answer | null | undefined {
  const { answer, loading, hasFailed } = useAnswer({
    about: 'once',
    ask: () => Promise.race([ask(), timeout(PATIENCE_MS).then(() => null)]),
  });
  if (answer !== undefined) return answer;
  return loading && !hasFailed ? undefined : null;
}
