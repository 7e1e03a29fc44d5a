import { ContactsService } from '@/services/ContactsService';
import type { ContactCheck, ContactInfo } from '@/services/ContactsService.types';

import { whyUnknown } from '../whyUnknown';

/** Whose account was typed, or the line that says why nobody knows. */
export async function identifyNewContact(typed: ContactCheck): Promise<ContactInfo | string> {
  try {
    return await ContactsService.check(typed);
  } catch (error) {
    return whyUnknown(error, typed.text);
  }
}
