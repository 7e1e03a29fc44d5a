import { useNavigation } from '@react-navigation/native';

import { getText } from '@/i18n/getText';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { AuthService } from '@/services/AuthService';
import { prepareHome } from '@/services/afterLogin/prepareHome';
import { endSession } from '@/services/session/endSession';
import { noop } from '@/utils/noop';

/** Leads a new customer to their account, or to the login if that is all that can be had now. */
export function useFirstLogin() {
  const navigation = useNavigation();
  return {
    async handleFirstLogin(userName: string, password: string) {
      const user = await AuthService.login({ userName, password }).catch(noop);
      if (!user) return endSession();
      await prepareHome().catch(noop); // the account exists, whatever can't be loaded of it
      showDoneScreen(navigation, {
        image: 'ic_checked',
        title: getText('OB.resolutions.congrats.title'),
        subtitle: getText('OB.resolutions.congrats.subtitle'),
        buttonText: getText('OB.resolutions.congrats.action'),
        redirectScreen: [{ name: 'HomeStack' }],
      });
    },
  };
}
