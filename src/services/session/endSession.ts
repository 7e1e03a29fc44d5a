import { IsCloseSession } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

import { type EntryTab, showLogin } from './showLogin';

/** The login at once, whatever the network does: the time is up, or the way leads there. */
export function endSession(tab?: EntryTab): void {
  void showLogin(tab)
    .then(rememberClose)
    .catch(() => undefined);
}

/** The answer may come after the next login, whose mark then counts. */
async function rememberClose(isClosed: boolean): Promise<void> {
  if (!SessionStore.user.token) await storage.setItem(IsCloseSession, String(isClosed));
}
