import { SESSION_MINUTES } from '@/constants/config';

import { AppStateTimer } from './AppStateTimer';
import { endOpenSession } from './endOpenSession';

/** Ends the session after a while without navigation. */
export const SessionTimeout = new AppStateTimer(endOpenSession, 60_000 * SESSION_MINUTES);
