import { getText } from '@/i18n/getText';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { validateEmail } from '@/utils/validators';

/** Whether the bank can write to the receiver: to nobody, or to an address that can be one. Says so if not. */
export function checkEmail(email: unknown): boolean {
  if (!email || validateEmail(String(email))) return true;
  showMessageInfo(getText('contact.enterValidEmail'), getText('errorText'));
  return false;
}
