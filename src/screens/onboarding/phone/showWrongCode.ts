import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';

export function showWrongCode(): void {
  showMessageInfo('', getText('OB.smsInvalidCode'), noop, noop, true, getText('OB.tryAgain'));
}
