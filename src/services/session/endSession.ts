import { CommonActions } from '@react-navigation/native';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { Message } from '@/utils/message';
import { navigationRef } from '@/utils/navigationRef';
import { dropWaits } from '@/utils/wait';

/** The end of a session: first on the device, where nobody waits for the network. */
export function endSession(): void {
  SessionStore.user.token = '';
  dropWaits();
  Message.current?.close();
  AppActions.showError({ errorModal: { show: false } });
  if (navigationRef.isReady()) {
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'RootStack' }] }));
  }
}
