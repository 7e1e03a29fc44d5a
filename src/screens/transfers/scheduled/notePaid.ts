import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import { timeout } from '@/utils/wait';

import { forgetPaid } from './paidRuns';

/** How long to wait before each further try. */
const PAUSES = [1000, 2000, 4000];

/** Tells the bank that a waiting run has been paid, more than once if need be. Gives whether the bank knows. */
export async function notePaid(token: string): Promise<boolean> {
  const tell = () =>
    ScheduledTransferService.makePendingTransfer(token).then(
      () => true,
      () => false,
    );
  let isNoted = await tell();
  for (const pause of PAUSES) {
    if (isNoted) break;
    await timeout(pause);
    isNoted = await tell();
  }
  if (isNoted) void forgetPaid(token);
  return isNoted;
}
