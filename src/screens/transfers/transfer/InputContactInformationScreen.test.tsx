import { fireEvent, screen } from '@testing-library/react-native';

import { ContactsService } from '@/services/ContactsService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { InputContactInformationScreen } from './InputContactInformationScreen';

test('a customer with only a dollar account can pay an alias without choosing a currency first', async () => {
  startStore();
  const accounts = [{ cbu: '1', currency: 'USD' }] as SavingAccount[];
  AppActions.setAccounts({ accounts });
  const check = jest.spyOn(ContactsService, 'check').mockResolvedValue({
    currency: 'USD',
    active: true,
    bankDescription: 'Litoral',
    cbu: '2',
    ownerName: 'CLUB NORTE',
    module: 'CA',
    members: [{ cuit: '3', name: 'CLUB NORTE', personType: 'LEGAL_PERSON', cbu: '2' }],
  });
  const { push } = await renderScreen(InputContactInformationScreen, { contacts: [] });
  const field = screen.getByTestId('InputContactInformationScreen.inputInformation');
  await fireEvent.changeText(field, 'club.norte');
  await fireEvent(field, 'submitEditing');
  expect(check).toHaveBeenCalledWith(expect.objectContaining({ currency: 'USD' }));
  const found = { destinationAccount: expect.objectContaining({ currency: 'USD' }), isNewContact: true };
  expect(push).toHaveBeenCalledWith('ConfirmContactInformationScreen', expect.objectContaining(found));
});
