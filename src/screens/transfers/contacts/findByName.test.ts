import type { TransferContact } from '@/services/ContactsService.types';

import { findByName } from './findByName';

const contacts = ['PAULA FERREYRA', 'Tomás Agüero', 'GOMEZ ANA Y/O RUIZ JUAN', "María D'Angelo"].map(
  (fullName) => ({ fullName }) as TransferContact,
);

test.each([
  ['', [0, 1, 2, 3]],
  ["'", [0, 1, 2, 3]],
  ['fer', [0]],
  ['Paula ', [0]],
  ['tomas', [1]],
  ['ruiz', [2]],
  ['juan ru', [2]],
  ['ana paula', []],
  ["maria d'an", [3]],
  ['reyra', []],
])('"%s" finds the names with a word for each one typed', (typed, found) => {
  expect(findByName(contacts, typed)).toEqual(found.map((index) => contacts[index]));
});
