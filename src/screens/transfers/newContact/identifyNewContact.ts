import { getText } from '@/i18n/getText';
import { ContactsService } from '@/services/ContactsService';
import type { ContactCheck, ContactInfo } from '@/services/ContactsService.types';
import { ServiceError } from '@/services/http/ServiceError';

import { getContactErrorMessage } from '../getContactErrorMessage';

/** Whose account was typed, or the line that says why nobody knows. */
export async function identifyNewContact(typed: ContactCheck): Promise<ContactInfo | string> {
  try {
    return await ContactsService.check(typed);
  } catch (error) {
    const { code } = ServiceError.from(error);
    if (code) return getContactErrorMessage(code, typed.text) ?? '';
    return getText('contact.msgInvalid', { value: 'CBU' });
  }
}
