// Remembers which runs of scheduled transfers failed for lack of funds and were then paid by hand: findPaid, keepPaid,
// forgetPaid. Until the bank hears of it, perhaps after a restart of the app, it lists them as unpaid.
import { paidRun } from '@/constants/storageKeys';
import { getItem, removeItem, setItem } from '@/platform/storage';
import { noop } from '@/utils/noop';

const paid = new Map<string, string>();

/** Returns the token of the transfer that paid a run, if one did. */
export const findPaid = async (run: string): Promise<string | undefined> =>
  paid.get(run) ?? (await getItem(paidRun(run)).catch(noop)) ?? undefined;

export function keepPaid(run: string, transfer: string): void {
  paid.set(run, transfer);
  setItem(paidRun(run), transfer).catch(noop);
}

/** Forgets a payment that the bank knows of. It stays in memory, because the screen may still show the old list. */
export const forgetPaid = (run: string): Promise<void> => removeItem(paidRun(run)).catch(noop);
