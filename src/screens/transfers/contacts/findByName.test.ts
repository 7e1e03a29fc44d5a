import type { TransferContact } from '@/services/ContactsService.types';

import { findByName } from './findByName';

const contacts = ['PAULA FERREYRA', 'Tomás Agüero', 'GOMEZ ANA Y/O RUIZ JUAN'].map(
  (fullName) => ({ fullName }) as TransferContact,
);

test.each([
  ['', [0, 1, 2]],
  ['fer', [0]],
  ['Paula ', [0]],
  ['tomas', [1]],
  ['ruiz', [2]],
  ['reyra', []],
])('"%s" finds the names in which a word begins with it', (typed, found) => {
  expect(findByName(contacts, typed)).toEqual(found.map((index) => contacts[index]));
});
