import * as storage from '@/platform/storage';

import type { CreditCardRequestDraft } from './CreditCardRequestDraft';
import type { SessionHelp } from './SessionHelp';
import type { SessionOnboarding } from './SessionOnboarding';
import type { SessionUser } from './SessionUser';

export const emptyUser = (): SessionUser => ({
  profileId: '',
  firstName: '',
  lastName: '',
  doitId: '',
  dni: '',
  dniType: '',
  email: '',
  lastLogin: '',
  username: '',
  token: '',
  deviceCode: '',
  referralCode: '',
  lastLocation: {},
  taxInfo: { id: '', type: '', docId: '' },
  isSecure: false,
});

const emptyOnboarding = (): SessionOnboarding => ({
  username: '',
  phone: { isValid: false },
});

const emptyHelp = (): SessionHelp => ({ fixedTerms: {}, login: {}, modo: {} });

/**
 * The record of the running session, shared by reference: whoever imports it reads and writes it in place, and
 * nobody is told of a change. Only `sha512` outlives the process.
 */
const SessionStore = {
  user: emptyUser(),
  onboarding: emptyOnboarding(),
  help: emptyHelp(),
  creditCardRequest: {} as CreditCardRequestDraft,
  /** The push token, sent at login. */
  notificationId: undefined as string | undefined,
  /** What the device-integrity check found; goes with every request. */
  isRoot: false,
  /** The alias last set for each CBU, which is newer than the bank's list. */
  alias: {} as Record<string, string>,
  /** "ENABLED" while the bank waits for a new password in place of one kept under an older hash. */
  sha512: 'DISABLED' as string | null,
  cryptoEnabled: false,
};

export default SessionStore;

const PERSISTED = ['sha512'] as const;
const storageKey = (field: string) => `ROOT_STORAGE_${field}`;

export async function restoreStorage(): Promise<void> {
  await Promise.all(
    PERSISTED.map(async (field) => {
      SessionStore[field] = await storage.getItem(storageKey(field));
    }),
  );
}

export async function saveSha512(): Promise<void> {
  await storage.setItem(storageKey('sha512'), SessionStore.sha512 ?? '');
}

export function clearOnboarding(): void {
  SessionStore.onboarding = emptyOnboarding();
}

/** Forgets what belonged to the last customer, before another one's data is loaded. */
export function clearCustomer(): void {
  SessionStore.alias = {};
  SessionStore.cryptoEnabled = false;
  SessionStore.creditCardRequest = {};
}
