import { Platform, ToastAndroid } from 'react-native';

import { type ToastPlace, toastHost } from './toastHost';

/**
 * The short notice at the bottom of the screen: Android's own, elsewhere ours. One with a place of its own is always
 * ours.
 */
export function show(text: string, long = false, place?: ToastPlace): void {
  if (Platform.OS === 'android' && place === undefined)
    ToastAndroid.show(text, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
  else toastHost.current?.show(text, long, place);
}
