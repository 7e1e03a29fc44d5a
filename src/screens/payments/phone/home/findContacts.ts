import type { PhoneContact } from '@/platform/contacts';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { foldText } from '@/utils/foldText';

import { nameOfContact } from './nameOfContact';

/** Returns the saved numbers whose owner's name contains the text. A search never finds numbers without an owner. */
export function findSaved(contacts: readonly PhoneTopUpContact[], text: string) {
  if (!text) return contacts;
  const wanted = foldText(text);
  return contacts.filter(({ phoneOwnerFullName: owner }) => owner && foldText(owner).includes(wanted));
}

export function findContacts(contacts: readonly PhoneContact[], text: string) {
  const wanted = foldText(text);
  return contacts.filter((contact) => foldText(nameOfContact(contact)).includes(wanted));
}
