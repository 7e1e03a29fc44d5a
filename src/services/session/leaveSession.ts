import { analytics } from '@/platform/analytics';
import { chat } from '@/platform/chat';
import { AppActions } from '@/store/appSlice';
import { forgetOrders } from '@/store/ordersOnTheWay';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';
import { dropQuestions } from '@/utils/openCalls';
import { dropWaits } from '@/utils/wait';

import { expireToken } from './expireToken';

/** Clears what identifies the customer outside of `SessionStore`. */
function forgetIdentity(): void {
  AppActions.setValidatedPhone({ validatedPhone: true });
  analytics.setUserId('');
  chat.logout().catch(noop);
}

/**
 * Ends the session on this device at once: pending calls and pauses never resolve. The promise tells whether the bank
 * has ended it, too; nobody needs to wait for it, and it never fails.
 */
export function leaveSession(): Promise<boolean> {
  const { token, taxInfo } = SessionStore.user;
  forgetIdentity();
  SessionStore.user.token = '';
  dropWaits();
  dropQuestions();
  forgetOrders();
  if (!token) return Promise.resolve(true);
  return expireToken(token, taxInfo.docId).then(
    () => true,
    () => false,
  );
}
