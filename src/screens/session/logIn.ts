import { userNameKey } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { AuthService } from '@/services/AuthService';
import type { LoginCredentials } from '@/services/AuthService.types';
import { prepareHome } from '@/services/afterLogin/prepareHome';
import { clearOpeningOf } from '@/services/clearOnboardingCache';
import { leaveSession } from '@/services/session/leaveSession';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';

type Manner = {
  isAwaited: () => boolean;
  /** The user name to suggest at the next login; empty for none, `undefined` to keep the previous one. */
  remembered?: string | undefined;
};

/** Logs in and loads what the home needs. If any step fails, nobody is logged in afterwards. */
export async function logIn(credentials: LoginCredentials, { isAwaited, remembered }: Manner): Promise<void> {
  try {
    const { dni } = await AuthService.login(credentials, isAwaited);
    clearOpeningOf(dni).catch(noop);
    // Closes the error sheet: a request from the app's start may have failed during the login.
    AppActions.showError({ errorModal: { show: false } });
    await prepareHome();
  } catch (error) {
    if (isAwaited()) void leaveSession(); // otherwise a newer login owns the session
    throw error;
  }
  if (remembered !== undefined) await storage.setItem(userNameKey, remembered).catch(noop);
}
