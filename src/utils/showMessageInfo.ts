import { getText } from '@/i18n/getText';

import { Message } from './message';
import { noop } from './noop';

/** The short form of the app-wide alert. Does nothing before the root has drawn it. */
export function showMessageInfo(
  message: string,
  title: string = getText('information'),
  onClose: () => void = noop,
  onPress?: () => void,
  singleButton?: boolean,
  actionText?: string,
): void {
  Message.current?.show(title, message, onClose, onPress, singleButton, actionText);
}
