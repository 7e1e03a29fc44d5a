import { timeout } from '@/utils/wait';

/** The pause before each check whether the bank has carried out a call whose answer was lost. */
const PAUSES_MS = [1000, 2000, 3000, 4000];
/** Timeout of each check: the customer is waiting, and a call that hangs would take two minutes. */
const LOOK_MS = 8000;

/** Asks the bank once. Resolves to `undefined` when there is no answer in time. */
export const lookOnce = <Seen>(ask: () => Promise<Seen>): Promise<Seen | undefined> =>
  Promise.race([ask().catch(() => undefined), timeout(LOOK_MS).then(() => undefined)]);

/** Asks the bank until it shows what the customer is waiting for. Gives up after four tries: 10 to 42 seconds. */
export async function lookFor<Seen>(ask: () => Promise<Seen>): Promise<Seen | undefined> {
  for (const pause of PAUSES_MS) {
    await timeout(pause);
    const seen = await lookOnce(ask);
    if (seen) return seen;
  }
  return undefined;
}
