import { userNameKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';
import * as storage from '@/platform/storage';
import { AuthService } from '@/services/AuthService';
import { prepareHome } from '@/services/afterLogin/prepareHome';
import { keepAccountsFresh, reloadAccounts } from '@/services/reloadAccounts';
import { endSession } from '@/services/session/endSession';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** Logs a new customer in and congratulates them. If the login fails, shows the login screen. */
export async function enterFirstTime(
  navigation: AnyNavigation,
  credentials: { userName: string; password: string },
  isAwaited: () => boolean,
): Promise<void> {
  // Otherwise, the new password would be tried with the user name of whoever logged in here before.
  await storage.removeItem(userNameKey).catch(noop);
  const user = isAwaited() && (await AuthService.login(credentials, isAwaited).catch(noop));
  if (!isAwaited()) return;
  if (!user) {
    endSession();
    return showMessageInfo(
      getText('OB.resolutions.congrats.logIn'),
      getText('OB.resolutions.congrats.title'),
    );
  }
  await prepareHome().catch(() => {
    keepAccountsFresh();
    void reloadAccounts(); // the account exists, even if its data can't be loaded yet
  });
  const done = {
    image: 'ic_checked',
    title: getText('OB.resolutions.congrats.title'),
    subtitle: getText('OB.resolutions.congrats.subtitle'),
    buttonText: getText('OB.resolutions.congrats.action'),
    redirectScreen: [{ name: 'HomeStack' }],
  };
  // A link may have opened this over the pages of another customer. Back must not lead to them.
  resetTo(navigation, [
    { name: 'RootStack' },
    { name: 'OBStack', params: { screen: 'DoneScreen', params: done } },
  ]);
}
