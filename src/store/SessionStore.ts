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
 * The data of the current session. Any module can read and change it, and components aren't redrawn when it changes.
 * Only `sha512` is still there after a restart.
 */
const SessionStore = {
  user: emptyUser(),
  onboarding: emptyOnboarding(),
  /** Replaced by `setHelp`. Components that may be drawn before it has loaded read it by `useHelp`. */
  help: emptyHelp(),
  creditCardRequest: {} as CreditCardRequestDraft,
  /** The push token, sent at login. */
  notificationId: undefined as string | undefined,
  /** Whether the phone is rooted. Sent with every request. */
  isRoot: false,
  /** The aliases that the customer has changed, by CBU. The bank's list may still have the old ones. */
  alias: {} as Record<string, string>,
  /** "ENABLED" if the customer has to choose a new password, because the bank has an older hash of theirs. */
  sha512: 'DISABLED' as string | null,
  /** Whether links to crypto-currencies open. `AuthService` resets it for another customer. */
  cryptoEnabled: false,
};

export default SessionStore;

const SHA512_KEY = 'ROOT_STORAGE_sha512';

export async function restoreStorage(): Promise<void> {
  SessionStore.sha512 = await storage.getItem(SHA512_KEY);
}

export async function saveSha512(): Promise<void> {
  await storage.setItem(SHA512_KEY, SessionStore.sha512 ?? '');
}

export function clearOnboarding(): void {
  SessionStore.onboarding = emptyOnboarding();
}

/** Clears the data of the previous customer, before another one's is loaded. */
export function clearCustomer(): void {
  SessionStore.alias = {};
  SessionStore.creditCardRequest = {};
}
