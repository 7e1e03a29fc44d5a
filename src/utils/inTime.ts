import { briefly } from './openCalls';
import { timeout } from './wait';

/** The customer is waiting, and a call that hangs would take two minutes. */
export const PATIENCE_MS = 8000;

/**
 * Rejects if the answer takes too long. Only for questions: an order may still be carried out. If `asked` is a function,
 * its calls are then cancelled, as by `briefly`. Those behind a promise go on, since a late answer may still be stored.
 */
export const inTime = <Answer>(
  asked: Promise<Answer> | (() => Promise<Answer>),
  patience = PATIENCE_MS,
): Promise<Answer> =>
  Promise.race([
    typeof asked === 'function' ? briefly(asked, patience) : asked,
    timeout(patience).then(() => {
      throw new Error('No answer in time');
    }),
  ]);
