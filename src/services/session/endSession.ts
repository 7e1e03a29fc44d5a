import { IsCloseSession } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

import { type EntryTab, showLogin } from './showLogin';

/** Ends the session and shows the login at once, without waiting for the network. */
export function endSession(tab?: EntryTab): void {
  void showLogin(tab)
    .then(rememberClose)
    .catch(() => undefined);
}

/** Saves whether the bank has ended the session, too, unless the customer has logged in again meanwhile. */
async function rememberClose(isClosed: boolean): Promise<void> {
  if (!SessionStore.user.token) await storage.setItem(IsCloseSession, String(isClosed));
}
