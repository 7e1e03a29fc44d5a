import { AuthService } from '@/services/AuthService';
import SessionStore, { saveSha512 } from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { PersonToRecover } from './PersonToRecover';

/** `token`: the one of the link, good for one new password. */
export async function changePassword(password: string, token: string): Promise<void> {
  const { username, dni } = await PersonToRecover.read();
  await AuthService.confirmNewPassword({ password, username, dni, token });
  await PersonToRecover.forget().catch(noop);
  AuthService.leave(); // on a phone the link may have opened over a session
  SessionStore.sha512 = 'DISABLED';
  await saveSha512().catch(noop);
}
