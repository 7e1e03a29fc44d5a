import { useNavigation } from '@react-navigation/native';

import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { AppActions } from '@/store/appSlice';

import { openWallet } from '../openWallet';
import { signIn } from './signIn';

/** Says that the sign-in failed. A customer who hasn't joined yet can go back to the terms. */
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

/** Signs in to the wallet, which every visit needs. `obModoSuccess`: the customer has joined before. */
export function useGetUser({ obModoSuccess }: { obModoSuccess: boolean }) {
  const { isFocused, navigate } = useNavigation();

  return async function getUser() {
    const user = await signIn();
    // No message for a customer who has gone somewhere else.
    if (!user && isFocused())
      showFailure(obModoSuccess, () => navigate('ModoStack', { screen: 'TyCModoScreen' }));
    return user;
  };
}
