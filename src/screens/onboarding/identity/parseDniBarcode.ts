import { capitalizeWords, removeLetters } from '@/utils/texts';
import { isAlphabetic, isNumeric, validateDate } from '@/utils/validators';

import type { DniData } from './DniData';

type Field = keyof DniData;

/** The position of each field in the barcode, where "@" separates them. */
const NEWER: Record<Field, number> = {
  documentOrderId: 0,
  lastNames: 1,
  names: 2,
  gender: 3,
  number: 4,
  birthDate: 6,
};
/** The position of each field on older documents, whose barcode begins with "@". */
const OLDER: Record<Field, number> = {
  number: 1,
  lastNames: 4,
  names: 5,
  birthDate: 7,
  gender: 8,
  documentOrderId: 10,
};

const isName = (text: string) => text !== '' && isAlphabetic(text);

/** Reads the holder's data from the text of a document's barcode. Returns `undefined` if any field is invalid. */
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
