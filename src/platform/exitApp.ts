import { reloadAppAsync } from 'expo';
import { BackHandler, Platform } from 'react-native';

import { onAppState } from './appState';

const startAnew = () => void reloadAppAsync().catch(() => undefined);

/**
 * Ends the app. Android only puts it aside, so it starts anew when the customer comes back, and asks again for what
 * failed at its start. iOS lets no app end itself: there it starts anew at once.
 */
export function exitApp(): void {
  if (Platform.OS === 'android') {
    onAppState((state) => state === 'active' && startAnew());
    BackHandler.exitApp();
  } else startAnew();
}
