import type { TransferContact } from '@/services/ContactsService.types';
import { foldText } from '@/utils/foldText';

const wordsOf = (text: string) => foldText(text).match(/[\p{L}\d]+/gu) ?? [];

/** Returns the contacts in whose name some word begins with each word typed. */
export function findByName(contacts: readonly TransferContact[], typed: string): readonly TransferContact[] {
  const wanted = wordsOf(typed);
  if (wanted.length === 0) return contacts;
  return contacts.filter(({ fullName }) => {
    const words = wordsOf(fullName);
    return wanted.every((start) => words.some((word) => word.startsWith(start)));
  });
}
