import { userNameKey } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { AuthService } from '@/services/AuthService';
import type { LoginCredentials } from '@/services/AuthService.types';
import { prepareHome } from '@/services/afterLogin/prepareHome';
import { clearOpeningOf } from '@/services/clearOnboardingCache';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';

type Manner = {
  isAwaited: () => boolean;
  /** The user name to offer the next time, or an empty text; without it the last one stays. */
  remembered?: string | undefined;
};

/** From the credentials to a home that is ready. Whatever fails on the way, nobody is logged in afterwards. */
export async function logIn(credentials: LoginCredentials, { isAwaited, remembered }: Manner): Promise<void> {
  try {
    const { dni } = await AuthService.login(credentials, isAwaited);
    clearOpeningOf(dni).catch(noop);
    // A late answer to the start may have said meanwhile that nobody can log in.
    AppActions.showError({ errorModal: { show: false } });
    await prepareHome();
  } catch (error) {
    if (isAwaited()) AuthService.leave(); // the next login's session isn't this one's
    throw error;
  }
  if (remembered !== undefined) await storage.setItem(userNameKey, remembered).catch(noop);
}
