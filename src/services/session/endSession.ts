import { CommonActions } from '@react-navigation/native';

import { IsCloseSession } from '@/constants/storageKeys';
import { documentViewer } from '@/platform/documentViewer';
import * as storage from '@/platform/storage';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { Message } from '@/utils/message';
import { navigationRef } from '@/utils/navigationRef';

import { leaveSession } from './leaveSession';

/** The time is up: the login at once, whatever the network does. */
export function endSession(): void {
  const ended = leaveSession();
  Message.current?.close();
  documentViewer.current?.close();
  AppActions.showError({ errorModal: { show: false } });
  AppActions.showErrorModo({ errorModalModo: { show: false } });
  AppActions.showSpinner({ spinnerModal: { show: false } });
  AppActions.hideVideoLoader();
  if (navigationRef.isReady()) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'RootStack' }] }));
  }
  void ended.then(rememberClose).catch(() => undefined);
}

/** The answer may come after the next login, whose mark then counts. */
async function rememberClose(isClosed: boolean): Promise<void> {
  if (!SessionStore.user.token) await storage.setItem(IsCloseSession, String(isClosed));
}
