import { getText } from '@/i18n/getText';

import { Message } from './message';
import { noop } from './noop';

/** Shows the customer a notice with a single button. Does nothing until the app's root has been drawn. */
export function showMessageInfo(
  message: string,
  title: string = getText('information'),
  onClose: () => void = noop,
  button?: string,
): void {
  Message.current?.show(title, message, onClose, noop, true, button);
}
