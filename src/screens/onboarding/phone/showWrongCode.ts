import { getText } from '@/i18n/getText';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

export function showWrongCode(): void {
  Message.current?.show(getText('OB.smsInvalidCode'), '', noop, noop, true, getText('OB.tryAgain'));
}
