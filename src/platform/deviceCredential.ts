import { authenticateAsync, getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';
import { Platform } from 'react-native';

import { untilForeground } from './appState';

/** Whether the phone has a screen lock (PIN, pattern or password) that can be asked for. Android only. */
export const isEnabled = async (): Promise<boolean> =>
  Platform.OS === 'android' &&
  (await getEnrolledLevelAsync().catch(() => SecurityLevel.NONE)) !== SecurityLevel.NONE;

/** Asks the customer to unlock the phone. Resolves to whether they did. */
export async function requestCredential(title: string, subtitle: string): Promise<boolean> {
  await untilForeground(); // in the background, the system would neither ask nor answer
  return authenticateAsync({ promptMessage: title, promptSubtitle: subtitle }).then(
    ({ success }) => success,
    () => false,
  );
}
