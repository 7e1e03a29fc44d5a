// Remembers which failed runs of scheduled transfers the customer has paid by hand: findPaid, keepPaid, forgetPaid. The
// bank lists a run as unpaid until the app has reported the payment, which may take until after a restart.
import { paidRun } from '@/constants/storageKeys';
import { getItem, removeItem, setItem } from '@/platform/storage';
import { noop } from '@/utils/noop';

const paid = new Map<string, string>();

/** Returns the token of the transfer that paid a run, if one did. */
export const findPaid = async (run: string): Promise<string | undefined> =>
  paid.get(run) ?? (await getItem(paidRun(run)).catch(noop)) ?? undefined;

export function keepPaid(run: string, transfer: string): void {
  paid.set(run, transfer);
  setItem(paidRun(run), String(transfer)).catch(noop); // phones store only texts, and some banks number their transfers
}

/** Deletes a reported payment from storage. It stays in memory, because the screen may still show the run as unpaid. */
export const forgetPaid = (run: string): Promise<void> => removeItem(paidRun(run)).catch(noop);
