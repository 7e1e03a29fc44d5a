import SessionStore from '@/store/SessionStore';

import { endSession } from './endSession';

/** Does nothing while nobody is in: whoever types at the login isn't disturbed. */
export function endOpenSession(): void {
  if (SessionStore.user.token) endSession();
}
