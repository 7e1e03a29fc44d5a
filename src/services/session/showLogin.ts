import { CommonActions } from '@react-navigation/native';

import { documentViewer } from '@/platform/documentViewer';
import { AppActions } from '@/store/appSlice';
import { Message } from '@/utils/message';
import { navigationRef } from '@/utils/navigationRef';

import { callOffLogin } from './awaitedLogin';
import { leaveSession } from './leaveSession';

/** The tab beside the login is where an opening begins, and an interrupted one goes on. */
export type EntryTab = 'LoginScreen' | 'PreOBStepEnterEmailScreen';

/**
 * The one way to the login: who sees it is not in. The session ends, whatever lies over the app closes, and nothing
 * that was open stays under it. The promise is that of `leaveSession`.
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
