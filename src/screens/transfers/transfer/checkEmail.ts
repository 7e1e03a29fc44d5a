import { getText } from '@/i18n/getText';
import { Message } from '@/utils/message';
import { validateEmail } from '@/utils/validators';

/** Whether the bank can write to the receiver: to nobody, or to an address that can be one. Says so if not. */
export function checkEmail(email: unknown): boolean {
  if (!email || validateEmail(String(email))) return true;
  Message.current?.show(getText('errorText'), getText('contact.enterValidEmail'), undefined, undefined, true);
  return false;
}
