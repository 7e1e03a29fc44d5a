import { notePaid } from './notePaid';
import { findPaid } from './paidRuns';

/**
 * Returns a function to call with each run that the bank lists as failed. If the customer has paid the run on this
 * device, tells the bank again: only once, since every report reloads the list.
 */
export function missedReports() {
  const seen = new Set<string>();
  return async (run: string): Promise<void> => {
    if (seen.has(run)) return;
    seen.add(run);
    if ((await findPaid(run)) !== undefined) await notePaid(run, []);
  };
}
