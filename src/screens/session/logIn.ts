import { userNameKey } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { AuthService } from '@/services/AuthService';
import type { LoginCredentials } from '@/services/AuthService.types';
import { prepareHome } from '@/services/afterLogin/prepareHome';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';

/**
 * From the credentials to a home that is ready. Whatever fails on the way, nobody is logged in afterwards.
 * `remembered` is the user name to offer the next time, or an empty text; without it the last one stays.
 */
export async function logIn(credentials: LoginCredentials, remembered?: string): Promise<void> {
  try {
    await AuthService.login(credentials);
    // A late answer to the start may have said meanwhile that nobody can log in.
    AppActions.showError({ errorModal: { show: false } });
    await prepareHome();
  } catch (error) {
    AuthService.leave();
    throw error;
  }
  if (remembered !== undefined) await storage.setItem(userNameKey, remembered).catch(noop);
}
