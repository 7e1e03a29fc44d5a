import { Contact } from 'expo-contacts';

import { getContacts } from './contacts';

jest.mock('expo-contacts', () => ({
  Contact: { getAllDetails: jest.fn() },
  ContactField: {},
  ContactsSortOrder: {},
}));

test('contacts keep their second name, and those without a number are left out', async () => {
  const phones = [{ number: '3515550142' }, { number: null }];
  jest.mocked(Contact.getAllDetails).mockResolvedValue([
    { givenName: 'María', middleName: 'Elena', familyName: 'Gómez', phones },
    { givenName: 'Luz', middleName: null, familyName: null, phones: [] },
    { givenName: null, middleName: null, familyName: null, phones },
  ] as never);
  const phoneNumbers = [{ number: '3515550142' }];
  expect(await getContacts()).toEqual([
    { givenName: 'María Elena', familyName: 'Gómez', phoneNumbers },
    { givenName: undefined, familyName: undefined, phoneNumbers },
  ]);
});
