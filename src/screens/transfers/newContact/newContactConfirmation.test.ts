import type { ConfirmScreenState } from '@/navigation/confirm/ConfirmScreen.types';
import { ContactsService } from '@/services/ContactsService';
import type { ContactInfo, TransferContact } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';

import type { TransferNavigation } from '../TransferStackParams';
import { newContactConfirmation } from './newContactConfirmation';

const accounts = ['ARS 1', 'ARS 2', 'USD 1'].map(
  (cbu) => ({ cbu, currency: cbu.slice(0, 3) }) as SavingAccount,
);

test.each([
  ['the account picked for them', 'ARS', 'ARS 2'],
  ['the account in their currency, whichever was picked', 'USD', 'USD 1'],
] as const)('a new contact is paid by %s', async (_, currency, cbu) => {
  startStore();
  AppActions.setAccounts({ accounts });
  jest
    .spyOn(ContactsService, 'create')
    .mockResolvedValue({ token: 'new', subAccounts: [] } as unknown as TransferContact);
  const navigate = jest.fn();
  const { onPressAsyncBtn } = newContactConfirmation({
    text: 'club.norte',
    currency: 'ARS',
    accounts,
    beneficiary: { currency, ownerName: 'CLUB', members: [] } as unknown as ContactInfo,
    mode: 2,
    account: accounts[1],
    navigation: { navigate } as unknown as TransferNavigation,
  });
  const screen = { state: {} as ConfirmScreenState, setState: jest.fn() };
  await onPressAsyncBtn?.(null, {} as ConfirmScreenState, undefined, screen);
  expect(navigate).toHaveBeenCalledWith(
    'TransferScreen',
    expect.objectContaining({ originAccount: { cbu, currency } }),
  );
});
