import { SESSION_MINUTES } from '@/constants/config';

import { AppStateTimer } from './AppStateTimer';
import { endSession } from './endSession';

/** Ends the session after a while without navigation. */
export const SessionTimeout = new AppStateTimer(endSession, 60_000 * SESSION_MINUTES);
