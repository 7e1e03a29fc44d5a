import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { timeout } from '@/utils/wait';

import { forgetPaid } from './paidRuns';

/** The milliseconds to wait before each retry. */
const PAUSES = [1000, 2000, 4000];

/** Tells the bank, with retries, that a failed scheduled transfer was paid by hand. */
export async function notePaid(token: string, pauses: readonly number[] = PAUSES): Promise<void> {
  const tell = () =>
    ScheduledTransferService.makePendingTransfer(token).then(
      () => true,
      () => false,
    );
  let isNoted = await tell();
  for (const pause of pauses) {
    if (isNoted) break;
    await timeout(pause);
    isNoted = await tell();
  }
  if (isNoted) void forgetPaid(token);
}
