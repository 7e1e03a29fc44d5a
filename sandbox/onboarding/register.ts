import { Refusal } from '../frame/Refusal.ts';
import type { Person } from './Person.ts';

/** The people in the public register. For all others, the bank accepts whatever the document says. */
export const register: Person[] = [
  {
    number: '41222333',
    names: 'Julieta',
    lastNames: 'Arce',
    birthDate: '05/11/1998',
    gender: 'F',
    order: '00712345678',
  },
  {
    number: '52111444',
    names: 'Bruno',
    lastNames: 'Sosa',
    birthDate: '20/08/2013',
    gender: 'M',
    order: '00698765432',
  },
];

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();

const refuse = (reason: string) => new Refusal(422, 'RENAPER', reason, { step: 'CHECK_RENAPER', reason });

/** Refuses a person whose data differ from the register. */
export function compareWithRegister(person: Person) {
  const known = register.find(({ number }) => number === person.number);
  if (!known) return;
  if (known.order !== person.order) throw refuse('OBSOLETE_DNI');
  if (known.birthDate !== person.birthDate.replaceAll('-', '/'))
    throw refuse('DNI_AND_RENAPER_BIRTHDATE_INCONSISTENCY');
  const isSame = (['names', 'lastNames'] as const).every(
    (field) => plain(known[field]) === plain(person[field]),
  );
  if (!isSame) throw refuse('DNI_AND_RENAPER_NAME_INCONSISTENCY');
}
