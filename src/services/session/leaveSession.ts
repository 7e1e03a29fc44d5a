import SessionStore from '@/store/SessionStore';
import { dropWaits } from '@/utils/wait';

import { expireToken } from './expireToken';
import { forgetIdentity } from './forgetIdentity';

/**
 * Ends the session on this device at once: whatever still waits for the bank or for a moment never goes on. The
 * promise tells whether the bank has ended it too; nobody needs to wait for it, and it never fails.
 */
export function leaveSession(): Promise<boolean> {
  const { token, taxInfo } = SessionStore.user;
  forgetIdentity();
  SessionStore.user.token = '';
  dropWaits();
  if (!token) return Promise.resolve(true);
  return expireToken(token, taxInfo.docId).then(
    () => true,
    () => false,
  );
}
