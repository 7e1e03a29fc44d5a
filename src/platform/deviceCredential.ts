import {
  authenticateAsync,
  cancelAuthenticate,
  getEnrolledLevelAsync,
  SecurityLevel,
} from 'expo-local-authentication';
import { Platform } from 'react-native';

/** Whether the phone has a screen lock (PIN, pattern or password) that can be asked for. Android only. */
export const isEnabled = async (): Promise<boolean> =>
  Platform.OS === 'android' &&
  (await getEnrolledLevelAsync().catch(() => SecurityLevel.NONE)) !== SecurityLevel.NONE;

/** Asks for the screen lock; true when the customer passed. */
export async function requestCredential(title: string, subtitle: string): Promise<boolean> {
  try {
    const { success } = await authenticateAsync({
      promptMessage: title,
      promptSubtitle: subtitle,
      disableDeviceFallback: false,
    });
    return success;
  } catch {
    await cancelAuthenticate().catch(() => undefined);
    return false;
  }
}
