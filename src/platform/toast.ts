import { Platform, ToastAndroid } from 'react-native';

import { toastHost } from './toastHost';

/** The system's short notice at the bottom of the screen; iOS has none, so there it is ours. */
export function show(text: string, long = false): void {
  if (Platform.OS === 'android') ToastAndroid.show(text, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
  else toastHost.current?.show(text, long);
}
