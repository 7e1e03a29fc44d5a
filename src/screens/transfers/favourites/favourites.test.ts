import type { TransferContact } from '@/services/ContactsService.types';

import { findFavourites, sortFavourites, toggleFavourite } from './favourites';

const list = (...documentNumbers: string[]) => documentNumbers.map((documentNumber) => ({ documentNumber }));
const contacts = (...documentNumbers: string[]) =>
  list(...documentNumbers).map((entry) => ({ ...entry, fullName: 'ANA' }) as TransferContact);

test.each([
  // before, the contact tapped, after
  [['a', 'b'], 'c', ['a', 'b', 'c']],
  [['a', 'b', 'c'], 'b', ['a', 'c']],
  [['a', 'b', 'c', 'd'], 'e', undefined],
  [['a', 'b', 'c', 'd'], 'd', ['a', 'b', 'c']],
])('with the favourites %s, a tap on %s leaves %s', (before, tapped, after) => {
  const [contact] = contacts(tapped);
  expect(contact && toggleFavourite(list(...before), contact)).toEqual(after && list(...after));
});

test('favourites keep the customer’s order, and deleted contacts don’t disturb it', () => {
  const favourites = list('gone', 'b', 'a');
  const found = findFavourites(favourites, contacts('a', 'b', 'c'));
  expect(found.map(({ documentNumber }) => documentNumber)).toEqual(['b', 'a']);
  expect(sortFavourites(favourites, found.toReversed())).toEqual(list('a', 'b', 'gone'));
});

test('contacts without a document number are told apart', () => {
  const contact = (token: string) => ({ token }) as TransferContact;
  const stored = JSON.parse(JSON.stringify(toggleFavourite([], contact('zoe'))));
  expect(findFavourites(stored, [contact('ana'), contact('zoe')])).toEqual([contact('zoe')]);
});
