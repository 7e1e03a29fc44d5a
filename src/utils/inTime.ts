import { timeout } from './wait';

/** The customer is waiting, and a call that hangs would take two minutes. */
export const PATIENCE_MS = 8000;

/**
 * Rejects if the answer takes too long. Only for questions: an order may still be carried out. The question itself goes
 * on, since a late answer may still be stored; `briefly` ends it.
 */
export const inTime = <Answer>(answer: Promise<Answer>, patience = PATIENCE_MS): Promise<Answer> =>
  Promise.race([
    answer,
    timeout(patience).then(() => {
      throw new Error('No answer in time');
    }),
  ]);
