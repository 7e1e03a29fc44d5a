import { lastPaidCode } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { sha512 } from '@/utils/hash';
import { noop } from '@/utils/noop';

/** Returns a short hash: long enough to tell codes apart, too short to find out which shop was paid. */
const digestOf = (qr: string) => sha512(`${SessionStore.user.dni} ${qr}`).slice(0, 4);

/** Remembers a code before it is paid, as the app may be closed before the payment has ended. */
export const rememberCode = (qr: string): Promise<void> =>
  storage.setItem(lastPaidCode, digestOf(qr)).catch(noop);

/** Whether the customer's last payment was for this code. */
export const isLastPaidCode = async (qr: string): Promise<boolean> =>
  (await storage.getItem(lastPaidCode).catch(noop)) === digestOf(qr);
