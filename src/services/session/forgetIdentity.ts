import { analytics } from '@/platform/analytics';
import { chat } from '@/platform/chat';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';

/** What said who the customer is, outside the session's own record. */
export function forgetIdentity(): void {
  AppActions.setValidatedPhone({ validatedPhone: true });
  analytics.setUserId('');
  chat.logout().catch(noop);
}
