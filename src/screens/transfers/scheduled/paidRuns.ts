// What this phone has paid of the runs that waited for funds: findPaid, keepPaid, forgetPaid. The bank goes on listing
// a run until it has heard of the payment, perhaps longer than the app is open: it must not be paid again.
import { paidRun } from '@/constants/storageKeys';
import { getItem, removeItem, setItem } from '@/platform/storage';
import { noop } from '@/utils/noop';

const paid = new Map<string, string>();

/** The token of the transfer that paid a run. */
export const findPaid = async (run: string): Promise<string | undefined> =>
  paid.get(run) ?? (await getItem(paidRun(run)).catch(noop)) ?? undefined;

export function keepPaid(run: string, transfer: string): void {
  paid.set(run, transfer);
  setItem(paidRun(run), transfer).catch(noop);
}

/** The bank knows by now. A list from before may still be on the screen, so it isn't forgotten while the app is open. */
export const forgetPaid = (run: string): Promise<void> => removeItem(paidRun(run)).catch(noop);
