import { SESSION_MINUTES } from '@/constants/config';
import SessionStore from '@/store/SessionStore';

import { AppStateTimer } from './AppStateTimer';
import { endOpenSession } from './endOpenSession';

/** Ends the session after a while without navigation. */
export const SessionTimeout = new AppStateTimer(endOpenSession, 60_000 * SESSION_MINUTES);

/**
 * Restarts the session's time when customers have got on without navigation. Returns whether the session still lasts:
 * its time may turn out to be over, after which nothing may be sent.
 */
export function prolongSession(): boolean {
  const { token } = SessionStore.user;
  SessionTimeout.resetIfEnabled();
  return SessionStore.user.token === token;
}
