import { analytics } from '@/platform/analytics';
import { AppActions } from '@/store/appSlice';

/** What said who the customer is, outside the session's own record. */
export function forgetIdentity(): void {
  AppActions.setValidatedPhone({ validatedPhone: true });
  analytics.setUserId('');
}
