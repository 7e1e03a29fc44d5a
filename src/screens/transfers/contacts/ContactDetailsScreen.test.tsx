import { screen } from '@testing-library/react-native';

import { ContactsService } from '@/services/ContactsService';
import type { TransferContact } from '@/services/ContactsService.types';
import { renderScreen } from '@/utils/testing/renderScreen';

import { ContactDetailsScreen } from './ContactDetailsScreen';

const contact = (name: string) =>
  ({
    token: name,
    fullName: name,
    subAccounts: [{ token: name, alias: `alias.${name}`, currency: 'ARS', bank: 'Litoral' }],
  }) as TransferContact;

test('the opened contact shows its own accounts, though the bank sends no document numbers', async () => {
  const [ana, zoe] = [contact('ana'), contact('zoe')];
  jest.spyOn(ContactsService, 'get').mockResolvedValue([ana, zoe]);
  await renderScreen(ContactDetailsScreen, { contact: zoe });
  expect(screen.getByTestId('alias.zoe')).toBeVisible();
  expect(screen.queryByTestId('alias.ana')).toBeNull();
});
