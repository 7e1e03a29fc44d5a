import { inTime } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';
import { timeout } from '@/utils/wait';

import { ServiceError } from './http/ServiceError';

/** The pause before each check whether the bank has carried out a call whose answer was lost. */
const PAUSES_MS = [1000, 2000, 3000, 4000];

/** Asks once. An answer that comes later than `inTime` allows may still find the order, so the call goes on for a while. */
const look = <Seen>(ask: () => Promise<Seen>): Promise<Seen> => inTime(briefly(ask));

/** Asks the bank once. Resolves to `undefined` when there is no answer in time. */
export const lookOnce = <Seen>(ask: () => Promise<Seen>): Promise<Seen | undefined> =>
  look(ask).catch(() => undefined);

/**
 * Asks the bank until it shows what the customer is waiting for. Gives up after four tries: 10 to 42 seconds. A service
 * that is down (503) is asked only twice: at the first try and at the last.
 */
export async function lookFor<Seen>(ask: () => Promise<Seen>): Promise<Seen | undefined> {
  let isDown = false;
  for (const [index, pause] of PAUSES_MS.entries()) {
    await timeout(pause);
    if (isDown && index < PAUSES_MS.length - 1) continue;
    const seen = await look(ask).catch((error) => {
      isDown = ServiceError.from(error).status === 503;
    });
    if (seen) return seen;
  }
  return undefined;
}
