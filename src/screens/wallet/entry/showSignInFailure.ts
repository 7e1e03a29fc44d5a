import { CommonActions } from '@react-navigation/native';

import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { AppActions } from '@/store/appSlice';
import { navigationRef } from '@/utils/navigationRef';

import { openWallet } from '../openWallet';

const backToTerms = () =>
  navigationRef.dispatch(CommonActions.navigate('ModoStack', { screen: 'TyCModoScreen' }));

/** Says that the sign-in failed. A customer who hasn't joined yet can go back to the terms. */
export function showSignInFailure(obModoSuccess: boolean): void {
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
      onPressSecondButton: obModoSuccess ? openWallet : backToTerms,
    },
  });
}
