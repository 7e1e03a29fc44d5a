import type { TransferContact } from '@/services/ContactsService.types';
import Formatter from '@/utils/Formatter';

const plain = (text: string) => Formatter.normalize(text).toUpperCase();
const wordsOf = (name: string) => plain(name).match(/[\p{L}\d]+/gu) ?? [];

/** Returns the contacts with a word in their name that begins with the typed text. */
export function findByName(contacts: readonly TransferContact[], typed: string): readonly TransferContact[] {
  const wanted = plain(typed).trim(); // keyboards put a blank after the word they suggest
  if (!wanted) return contacts;
  return contacts.filter(({ fullName }) => wordsOf(fullName).some((word) => word.startsWith(wanted)));
}
