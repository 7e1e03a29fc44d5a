import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import { installId } from './installId';

export const versionName = Application.nativeApplicationVersion || '3.2.0';
export const brand = Device.brand ?? '';
export const model = Device.modelName ?? '';
/** The name that the owner gave the phone. */
export const deviceName = Device.deviceName || model;
/** "android" or "ios"; "web" in a browser. */
export const platformName: string = Platform.OS;
// Some makers put the name of their build into Android's `osName`.
export const systemName = Platform.OS === 'android' ? 'Android' : (Device.osName ?? '');
export const systemVersion = Device.osVersion ?? '';
export const isEmulator = !Device.isDevice;
/** The mobile carrier. Always the bank's code for an unknown one: no installed module can read the name. */
export const carrier = 'W';
/** The app's package, which is also its name in Android's store. */
export const packageName = Application.applicationId ?? '';
/** Whether the device belongs to one person, as phones do. A browser may run on a shared computer. */
export const isPersonal: boolean = true;
/** Android's API level; `undefined` on other systems. */
export const apiLevel: number | undefined = Device.platformApiLevel ?? undefined;

/** Returns an id of this phone that stays the same when the app is closed or updated. */
export async function uniqueId(): Promise<string> {
  const id = await systemId().catch(() => null);
  return id || installId('DEVICE_ID');
}

const systemId = async () =>
  Platform.OS === 'android' ? Application.getAndroidId() : Application.getIosIdForVendorAsync();
