import { capitalizeWords, removeLetters } from '@/utils/texts';
import { isAlphabetic, isNumeric, validateDate } from '@/utils/validators';

import type { DniData } from './DniData';

type Field = keyof DniData;

/** Where each field stands among those that the barcode parts with "@". */
const NEWER: Record<Field, number> = {
  documentOrderId: 0,
  lastNames: 1,
  names: 2,
  gender: 3,
  number: 4,
  birthDate: 6,
};
/** These documents begin with the sign. */
const OLDER: Record<Field, number> = {
  number: 1,
  lastNames: 4,
  names: 5,
  birthDate: 7,
  gender: 8,
  documentOrderId: 10,
};

const isName = (text: string) => text !== '' && isAlphabetic(text);

/** The person in the text of a document's barcode; nobody when anything in it isn't as it should be. */
export function parseDniBarcode(text: string): DniData | undefined {
  const places = text.startsWith('@') ? OLDER : NEWER;
  const fields = text.split('@');
  const read = (field: Field) => fields[places[field]] ?? '';
  const data = {
    documentOrderId: read('documentOrderId').trim(),
    number: removeLetters(read('number').trim()),
    lastNames: capitalizeWords(read('lastNames')),
    names: capitalizeWords(read('names')),
    birthDate: read('birthDate').trim(),
    gender: capitalizeWords(read('gender')),
  };
  const isPerson =
    /^\d{11}$/.test(data.documentOrderId) &&
    data.number.length >= 7 &&
    data.number.length <= 9 &&
    isNumeric(data.number) &&
    isName(data.lastNames) &&
    isName(data.names) &&
    data.birthDate.length === 10 &&
    validateDate(data.birthDate) &&
    /^[MFX]$/.test(data.gender);
  return isPerson ? data : undefined;
}
