import { Platform, ToastAndroid } from 'react-native';

import { type ToastPlace, toastHost } from './toastHost';

/** Android's short notices stay for two seconds, in which nobody reads more letters than these. */
const SHORT_TEXT = 30;

/**
 * Shows a short notice at the bottom of the screen: Android's own toast, or ours on other systems and whenever `place`
 * is given.
 */
export function show(text: string, long = false, place?: ToastPlace): void {
  if (Platform.OS === 'android' && place === undefined)
    ToastAndroid.show(text, long || text.length > SHORT_TEXT ? ToastAndroid.LONG : ToastAndroid.SHORT);
  else toastHost.current?.show(text, long, place);
}
