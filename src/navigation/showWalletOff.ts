import { AppActions } from '@/store/appSlice';

import { goHome } from './goHome';

/** Says that the bank has switched the wallet off. The only button leads home. */
export function showWalletOff(): void {
  AppActions.showErrorModo({
    errorModalModo: { show: true, errorCode: 'FLOW_STATUS_DISABLED', onPressFirstButton: goHome },
  });
}
