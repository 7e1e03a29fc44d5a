import { IsCloseSession } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

import { leaveSession } from './leaveSession';
import { showLogin } from './showLogin';

/** The time is up: the login at once, whatever the network does. */
export function endSession(): void {
  const ended = leaveSession();
  showLogin();
  void ended.then(rememberClose).catch(() => undefined);
}

/** The answer may come after the next login, whose mark then counts. */
async function rememberClose(isClosed: boolean): Promise<void> {
  if (!SessionStore.user.token) await storage.setItem(IsCloseSession, String(isClosed));
}
