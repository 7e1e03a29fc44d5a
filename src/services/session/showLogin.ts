import { CommonActions } from '@react-navigation/native';

import { documentViewer } from '@/platform/documentViewer';
import { AppActions } from '@/store/appSlice';
import { Message } from '@/utils/message';
import { navigationRef } from '@/utils/navigationRef';

/** Closes whatever lies over the app and lays the login in place of all that was open. */
export function showLogin(): void {
  Message.current?.close();
  documentViewer.current?.close();
  AppActions.showError({ errorModal: { show: false } });
  AppActions.showErrorModo({ errorModalModo: { show: false } });
  AppActions.showSpinner({ spinnerModal: { show: false } });
  AppActions.hideVideoLoader();
  if (navigationRef.isReady()) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'RootStack' }] }));
  }
}
