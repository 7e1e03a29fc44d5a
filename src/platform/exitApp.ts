import { reloadAppAsync } from 'expo';
import { BackHandler, Platform } from 'react-native';

import { onAppState } from './appState';

export function restartApp(): void {
  reloadAppAsync().catch(() => undefined);
}

/**
 * Closes the app and makes it start again, so that it repeats what failed at its start. On Android it restarts when the
 * customer returns; on iOS, where no app can close itself, at once.
 */
export function exitApp(): void {
  if (Platform.OS === 'android') {
    onAppState((state) => state === 'active' && restartApp());
    BackHandler.exitApp();
  } else restartApp();
}
