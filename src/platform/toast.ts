import { Platform, ToastAndroid } from 'react-native';

import { toastHost } from './toastHost';

/**
 * The short notice at the bottom of the screen: Android's own, elsewhere ours. With `above`, the distance from the
 * screen's lower edge, it is always ours.
 */
export function show(text: string, long = false, above?: number): void {
  if (Platform.OS === 'android' && above === undefined)
    ToastAndroid.show(text, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
  else toastHost.current?.show(text, long, above);
}
