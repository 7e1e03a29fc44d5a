import { ContactsService } from '@/services/ContactsService';
import type { ContactCheck, ContactInfo } from '@/services/ContactsService.types';

import { whyUnknown } from '../whyUnknown';

/** Returns the bank's data of a typed account, or an error message if it could not be identified. */
export async function identifyNewContact(typed: ContactCheck): Promise<ContactInfo | string> {
  try {
    return await ContactsService.check(typed);
  } catch (error) {
    return whyUnknown(error, typed.text);
  }
}
