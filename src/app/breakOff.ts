import { hide } from 'expo-splash-screen';

import { reopenLatest } from '@/services/orderMarks';
import { endSession } from '@/services/session/endSession';

/** Called when the app can't go on. Ends the session, which the customer can't see any more. */
export function breakOff(): void {
  hide(); // the splash screen, if it is still there
  reopenLatest();
  endSession();
}
