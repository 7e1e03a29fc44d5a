import { getText } from '@/i18n/getText';
import { isCBU } from '@/utils/isCBU';

/** Returns why the bank refused a typed destination; `undefined` for other error codes. */
export function getContactErrorMessage(code: string | number, text: string): string | undefined {
  const value = isCBU(text) ? 'CBU' : 'Alias';
  switch (code) {
    case 'CBU_INVALID':
    case 'ALIAS_CBU_INVALID':
      return getText('contact.msgInvalid', { value });
    case 'REFERENCE_NOT_EXIST':
      return getText('contact.msgIncorrect', { value });
    case 'CVU_NOT_AVAILABLE':
      return getText('contact.msgNotSupported', { value: 'CVU' });
    case 'CBU_NOT_AVAILABLE':
      return getText('contact.msgNotSupported', { value: 'CBU' });
    default:
      return undefined;
  }
}
