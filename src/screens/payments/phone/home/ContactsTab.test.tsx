import { act, screen } from '@testing-library/react-native';

import * as appState from '@/platform/appState';
import { getContacts, hasPermission, type PhoneContact } from '@/platform/contacts';
import { noop } from '@/utils/noop';
import { renderScreen } from '@/utils/testing/renderScreen';

import { ContactsTab } from './ContactsTab';

jest.mock('@/platform/contacts', () => ({ hasPermission: jest.fn(), getContacts: jest.fn() }));

test('contacts that are allowed in the phone’s settings are read on return, once', async () => {
  let tell: Parameters<typeof appState.onAppState>[0] = noop;
  jest.spyOn(appState, 'onAppState').mockImplementation((listener) => {
    tell = listener;
    return noop;
  });
  let arrive: (found: PhoneContact[]) => void = noop;
  jest.mocked(getContacts).mockImplementation(
    () =>
      new Promise((resolve) => {
        arrive = resolve;
      }),
  );
  jest.mocked(hasPermission).mockResolvedValue(false);
  await renderScreen(() => <ContactsTab searchText="" onPress={noop} />);
  expect(screen.getByText('Permitir')).toBeVisible();

  jest.mocked(hasPermission).mockResolvedValue(true);
  await act(async () => tell('active'));
  expect(screen.getByRole('progressbar')).toBeVisible();
  expect(screen.queryByText(/No tenés/)).toBeNull();
  await act(async () => arrive([{ givenName: 'Abril', familyName: 'Paz', phoneNumbers: [] }]));
  expect(screen.getByText('Abril Paz')).toBeVisible();
  await act(async () => tell('active'));
  expect(getContacts).toHaveBeenCalledTimes(1);
});
