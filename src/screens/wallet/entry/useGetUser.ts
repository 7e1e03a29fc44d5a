import { useNavigation } from '@react-navigation/native';

import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { AppActions } from '@/store/appSlice';

import { openWallet } from '../openWallet';
import { signIn } from './signIn';

/** Who comes from the terms goes back to them. */
function showFailure(obModoSuccess: boolean, onBackToTerms: () => void) {
  const [title, subtitle] = obModoSuccess
    ? [getText('modo.errors.connectionFailed'), getText('modo.errors.connectionFailedDetail')]
    : [getText('modo.errors.notStarted'), getText('modo.errors.notStartedDetail')];
  AppActions.showErrorModo({
    errorModalModo: {
      show: true,
      errorCode: 'GENERIC_ERROR',
      title,
      subtitle,
      onPressFirstButton: obModoSuccess ? undefined : goHome,
      onPressSecondButton: obModoSuccess ? openWallet : onBackToTerms,
    },
  });
}

/** The sign-in that the wallet asks for at every visit. `obModoSuccess` says that the customer has joined before. */
export function useGetUser({ obModoSuccess }: { obModoSuccess: boolean }) {
  const { isFocused, navigate } = useNavigation();

  return async function getUser() {
    const user = await signIn();
    // Nobody waits for the wallet any more who has gone somewhere else.
    if (!user && isFocused())
      showFailure(obModoSuccess, () => navigate('ModoStack', { screen: 'TyCModoScreen' }));
    return user;
  };
}
