import type { ScheduledTransferRecord } from '../../src/services/ScheduledTransferService.types.ts';
import { addDays, addMonths } from '../frame/calendar.ts';

type Frequency = ScheduledTransferRecord['programmableType'];

/**
 * Returns the first day after `last` on which a transfer that began on `first` is repeated; `undefined` if it is made
 * only once. The 31st becomes the last day of a shorter month, and is the 31st again afterwards.
 */
export function nextRun(type: Frequency, first: string, last: string): string | undefined {
  if (type === 'UNIQUE') return undefined;
  for (let runs = 1; ; runs += 1) {
    const day =
      type === 'MONTH' ? addMonths(first, runs) : addDays(first, runs * (type === 'ONEWEEK' ? 7 : 14));
    if (day > last) return day;
  }
}
