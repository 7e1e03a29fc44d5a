import { getText } from '@/i18n/getText';
import { showMessageInfo } from '@/utils/showMessageInfo';

export function showWrongCode(): void {
  showMessageInfo('', getText('OB.smsInvalidCode'), undefined, getText('OB.tryAgain'));
}
