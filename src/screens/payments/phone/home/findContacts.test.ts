import { findContacts } from './findContacts';
import { titleOfContact } from './titleOfContact';

const people = ['María Elena Gómez', 'Mario Gómez', 'Elena Paz', undefined].map((givenName) => ({
  givenName,
  familyName: undefined,
  phoneNumbers: [{ number: '0351 555-0142' }],
}));

test.each([
  ['maria gomez', ['María Elena Gómez']],
  ['gómez mar', ['María Elena Gómez', 'Mario Gómez']],
  [' elena ', ['María Elena Gómez', 'Elena Paz']],
  ['0351', ['0351 555-0142']],
  ['', ['María Elena Gómez', 'Mario Gómez', 'Elena Paz', '0351 555-0142']],
])('a search for "%s" finds the contacts whose title has all its words', (text, found) => {
  expect(findContacts(people, text).map(titleOfContact)).toEqual(found);
});
