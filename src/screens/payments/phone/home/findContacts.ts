import type { PhoneContact } from '@/platform/contacts';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { foldText } from '@/utils/foldText';

import { nameOfContact } from './nameOfContact';

const contains = (name: string, text: string) => foldText(name).includes(foldText(text));

/** Returns the saved numbers whose owner's name contains the text. A search never finds numbers without an owner. */
export const findSaved = (contacts: readonly PhoneTopUpContact[], text: string) =>
  text ? contacts.filter(({ phoneOwnerFullName: owner }) => owner && contains(owner, text)) : contacts;

export const findContacts = (contacts: readonly PhoneContact[], text: string) =>
  contacts.filter((contact) => contains(nameOfContact(contact), text));
