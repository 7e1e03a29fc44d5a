import { notePaid } from './notePaid';
import { findPaid } from './paidRuns';

/**
 * Returns a function that takes the failed runs which the bank lists. If the customer has paid one on this device, it
 * tells the bank again: once for each run, since every report reloads the list.
 */
export function missedReports() {
  const seen = new Set<string>();
  return async (run: string): Promise<void> => {
    if (seen.has(run)) return;
    seen.add(run);
    if ((await findPaid(run)) !== undefined) await notePaid(run, []);
  };
}
