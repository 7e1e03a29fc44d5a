import SessionStore from '@/store/SessionStore';

import { endSession } from './endSession';

/** Ends the session, if there is one. A customer who is typing at the login isn't disturbed. */
export function endOpenSession(): void {
  if (SessionStore.user.token) endSession();
}
