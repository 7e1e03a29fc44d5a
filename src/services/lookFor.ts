import { inTime } from '@/utils/inTime';
import { timeout } from '@/utils/wait';

/** The pause before each check whether the bank has carried out a call whose answer was lost. */
const PAUSES_MS = [1000, 2000, 3000, 4000];

/** Asks the bank once. Resolves to `undefined` when there is no answer in time. */
export const lookOnce = <Seen>(ask: () => Promise<Seen>): Promise<Seen | undefined> =>
  inTime(ask()).catch(() => undefined);

/** Asks the bank until it shows what the customer is waiting for. Gives up after four tries: 10 to 42 seconds. */
export async function lookFor<Seen>(ask: () => Promise<Seen>): Promise<Seen | undefined> {
  for (const pause of PAUSES_MS) {
    await timeout(pause);
    const seen = await lookOnce(ask);
    if (seen) return seen;
  }
  return undefined;
}
