import { CommonActions } from '@react-navigation/native';

import { documentViewer } from '@/platform/documentViewer';
import { AppActions } from '@/store/appSlice';
import { Message } from '@/utils/message';
import { navigationRef } from '@/utils/navigationRef';

import { callOffLogin } from './awaitedLogin';
import { leaveSession } from './leaveSession';

/** The tabs of the first screen: the login, and the opening of an account, new or interrupted. */
export type EntryTab = 'LoginScreen' | 'PreOBStepEnterEmailScreen';

/**
 * Ends the session and shows the login. Closes whatever lies over the app, and leaves no screen open underneath.
 * Returns the promise of `leaveSession`.
 */
export function showLogin(tab?: EntryTab): Promise<boolean> {
  callOffLogin();
  const ended = leaveSession();
  Message.current?.close();
  documentViewer.current?.close();
  AppActions.showError({ errorModal: { show: false } });
  AppActions.showErrorModo({ errorModalModo: { show: false } });
  AppActions.showSpinner({ spinnerModal: { show: false } });
  AppActions.hideVideoLoader();
  if (navigationRef.isReady()) {
    const params = tab && { screen: tab };
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'RootStack', params }] }));
  }
  return ended;
}
