import { reloadAppAsync } from 'expo';
import { BackHandler, Platform } from 'react-native';

/** Ends the app. iOS lets no app end itself: there it starts again from its first screen. */
export function exitApp(): void {
  if (Platform.OS === 'android') BackHandler.exitApp();
  else void reloadAppAsync().catch(() => undefined);
}
