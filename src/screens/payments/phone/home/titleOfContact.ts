import type { PhoneContact } from '@/platform/contacts';

import { nameOfContact } from './nameOfContact';

/** Returns what identifies a contact on the page: the name or, for one without, such as a company, the first number. */
export const titleOfContact = (contact: PhoneContact): string =>
  nameOfContact(contact) || contact.phoneNumbers[0]?.number || '';
