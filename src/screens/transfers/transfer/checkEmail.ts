import { getText } from '@/i18n/getText';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { validateEmail } from '@/utils/validators';

/** Returns whether the receiver's e-mail address is empty or valid. If not, shows an error. */
export function checkEmail(email: string | undefined): boolean {
  if (!email || validateEmail(email)) return true;
  showMessageInfo(getText('contact.enterValidEmail'), getText('errorText'));
  return false;
}
