import { findContacts } from './findContacts';

const people = ['María Elena Gómez', 'Mario Gómez', 'Elena Paz'].map((givenName) => ({
  givenName,
  familyName: undefined,
  phoneNumbers: [],
}));

test.each([
  ['maria gomez', ['María Elena Gómez']],
  ['gómez mar', ['María Elena Gómez', 'Mario Gómez']],
  [' elena ', ['María Elena Gómez', 'Elena Paz']],
  ['', ['María Elena Gómez', 'Mario Gómez', 'Elena Paz']],
])('a search for "%s" finds the names with all its words', (text, found) => {
  expect(findContacts(people, text).map(({ givenName }) => givenName)).toEqual(found);
});
