import { getText } from '@/i18n/getText';

import { Message } from './message';
import { noop } from './noop';

/** A word to the customer, under one button. Does nothing before the root has drawn the app-wide alert. */
export function showMessageInfo(
  message: string,
  title: string = getText('information'),
  onClose: () => void = noop,
  button?: string,
): void {
  Message.current?.show(title, message, onClose, noop, true, button);
}
