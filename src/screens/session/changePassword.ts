import { userNameKey } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { AuthService } from '@/services/AuthService';
import { ServiceError } from '@/services/http/ServiceError';
import { leaveSession } from '@/services/session/leaveSession';
import SessionStore, { saveSha512 } from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { PersonToRecover } from './PersonToRecover';

/** Changes a forgotten password. `token` comes from the link in the e-mail, and works once. */
export async function changePassword(password: string, token: string): Promise<void> {
  const person = await PersonToRecover.read();
  const { username, dni } = person;
  await PersonToRecover.keep({ ...person, isUnsure: true }); // the app may be closed before the answer comes
  // Otherwise, the login would try the new password with the user name of whoever logged in here before.
  const remembered = await storage.getItem(userNameKey).catch(noop);
  if (remembered?.toLowerCase() !== username.toLowerCase()) await storage.removeItem(userNameKey).catch(noop);
  try {
    await AuthService.confirmNewPassword({ password, username, dni, token });
  } catch (error) {
    if (!ServiceError.from(error).isUnclear) {
      await PersonToRecover.keep(person);
      if (remembered) await storage.setItem(userNameKey, remembered).catch(noop);
    }
    throw error;
  }
  await PersonToRecover.forget().catch(noop);
  void leaveSession(); // on a phone, the link may have been opened during a session
  SessionStore.sha512 = 'DISABLED';
  await saveSha512().catch(noop);
}
