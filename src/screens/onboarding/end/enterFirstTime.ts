import { getText } from '@/i18n/getText';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { AuthService } from '@/services/AuthService';
import { prepareHome } from '@/services/afterLogin/prepareHome';
import { endSession } from '@/services/session/endSession';
import { noop } from '@/utils/noop';

/** Leads a new customer to their account, or to the login if that is all that can be had now. */
export async function enterFirstTime(
  navigation: AnyNavigation,
  credentials: { userName: string; password: string },
  isAwaited: () => boolean,
): Promise<void> {
  const user = isAwaited() && (await AuthService.login(credentials, isAwaited).catch(noop));
  if (!isAwaited()) return;
  if (!user) return endSession();
  await prepareHome().catch(noop); // the account exists, whatever can't be loaded of it
  showDoneScreen(navigation, {
    image: 'ic_checked',
    title: getText('OB.resolutions.congrats.title'),
    subtitle: getText('OB.resolutions.congrats.subtitle'),
    buttonText: getText('OB.resolutions.congrats.action'),
    redirectScreen: [{ name: 'HomeStack' }],
  });
}
