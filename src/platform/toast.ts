import { Platform, ToastAndroid } from 'react-native';

import { type ToastPlace, toastHost } from './toastHost';

/**
 * Shows a short notice at the bottom of the screen: Android's own toast, or ours on other systems and whenever `place`
 * is given.
 */
export function show(text: string, long = false, place?: ToastPlace): void {
  if (Platform.OS === 'android' && place === undefined)
    ToastAndroid.show(text, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
  else toastHost.current?.show(text, long, place);
}
