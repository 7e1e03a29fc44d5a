import type { PhoneContact } from '@/platform/contacts';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { foldText } from '@/utils/foldText';

import { titleOfContact } from './titleOfContact';

/** Returns whether a name contains each typed word: "maría gómez" finds María Elena Gómez. */
function finder(text: string) {
  const words = foldText(text).split(/\s+/);
  return (name: string) => {
    const folded = foldText(name);
    return words.every((word) => folded.includes(word));
  };
}

/** Returns the saved numbers whose owner has such a name. A search never finds numbers without an owner. */
export function findSaved(contacts: readonly PhoneTopUpContact[], text: string) {
  if (!text) return contacts;
  const isWanted = finder(text);
  return contacts.filter(({ phoneOwnerFullName: owner }) => owner && isWanted(owner));
}

/** Returns the phone's contacts whose name, or number if they have none, contains the typed words. */
export function findContacts(contacts: readonly PhoneContact[], text: string) {
  const isWanted = finder(text);
  return contacts.filter((contact) => isWanted(titleOfContact(contact)));
}
