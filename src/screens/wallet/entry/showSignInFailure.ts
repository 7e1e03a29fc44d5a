import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { AppActions } from '@/store/appSlice';

import { openWallet } from '../openWallet';

/**
 * Says that the sign-in failed, and forgets the wallet's user. The retry begins with the terms if the customer hasn't
 * joined yet. Not for a sign-in that the customer has left: a later one may have succeeded.
 */
export function showSignInFailure(obModoSuccess: boolean): void {
  AppActions.setModoUserData({ modoUserData: undefined });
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
      onPressSecondButton: openWallet,
    },
  });
}
