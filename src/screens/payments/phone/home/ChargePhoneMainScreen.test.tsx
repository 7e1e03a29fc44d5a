import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ConfirmScreenData, ConfirmScreenHandle } from '@/navigation/confirm/ConfirmScreen.types';
import { FlowStatusService } from '@/services/FlowStatusService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import { ChargePhoneMainScreen } from './ChargePhoneMainScreen';
import { normalizeContactNumber } from './normalizeContactNumber';

jest.mock('@/platform/contacts', () => ({
  hasPermission: async () => true,
  getContacts: async () => [
    {
      givenName: 'Abril',
      familyName: 'Paz',
      phoneNumbers: [{ number: '+54 9 351 555-0142' }, { number: '15 555-0142' }],
    },
  ],
}));

test.each([
  ['+54 9 351 555-0142', '3515550142'],
  ['+54 11 5555 0142', '1155550142'],
  ['+54-9-11-5555-0142', '1155550142'],
  ['+54 (9) 11 5555-0142', '1155550142'],
  ['+54\u00a09\u00a011\u00a05555\u20110142', '1155550142'],
  ['54 9 351 555-0142', '3515550142'],
  ['(011) 5555-0142', '01155550142'],
])('the contact’s number %s becomes %s for phone companies', (kept, known) => {
  expect(normalizeContactNumber(kept)).toBe(known);
});

const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  // One sheet closes, and the next one opens.
  for (const pause of [500, 100]) await act(() => jest.advanceTimersByTimeAsync(pause));
};

/** Opens the page with the bank's answers and the phone's contacts. */
async function open() {
  startStore();
  AppActions.setAccounts({ accounts: [{ currency: 'ARS', countableBalance: 5000 } as SavingAccount] });
  jest.spyOn(FlowStatusService, 'isFlowEnabled').mockResolvedValue({ flowStatusType: 'ENABLED' });
  const zorzal = { providerType: 'Zorzal', logoUrl: '/zorzal.png', detailUrl: '/zorzal.png' };
  const bank = TelephonyRefillService;
  jest.spyOn(bank, 'getContacts').mockResolvedValue([]);
  jest.spyOn(bank, 'getLoads').mockResolvedValue([]);
  jest.spyOn(bank, 'getAvailableAmounts').mockResolvedValue([{ value: 1500 }]);
  jest.spyOn(bank, 'getAvailableProviders').mockResolvedValue([zorzal]);
  const navigation = await renderScreen(ChargePhoneMainScreen);
  await act(async () => undefined);
  return navigation;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a contact’s number without an area code is completed on the page for new numbers', async () => {
  const navigation = await open();
  for (const text of ['Abril Paz', '155550142', 'Zorzal']) await press(text);
  expect(navigation.navigate.mock.calls).toEqual([
    [
      'AddPhoneScreen',
      { purpose: 'charge', provider: 'Zorzal', phoneNumber: '155550142', phoneOwnerFullName: 'Abril Paz' },
    ],
  ]);
});

test('a top-up for a contact of the phone uses the number without its country code', async () => {
  const save = jest.spyOn(TelephonyRefillService, 'createContact').mockResolvedValue();
  const charge = jest.spyOn(TelephonyRefillService, 'chargeTelephonyAmount').mockResolvedValue();
  const navigation = await open();
  for (const text of ['Abril Paz', '3515550142', 'Zorzal', '$1.500']) await press(text);
  const [, { dataScreen }] = navigation.navigate.mock.calls[0] as [string, { dataScreen: ConfirmScreenData }];
  // The page under the confirmation reloads the saved numbers at once.
  await act(async () => {
    await dataScreen.onPressAsyncBtn?.(undefined, {} as never, undefined, {} as ConfirmScreenHandle);
  });
  expect(save).toHaveBeenCalledWith({
    phoneNumber: '3515550142',
    phoneOwnerFullName: 'Abril Paz',
    provider: 'Zorzal',
  });
  expect(charge).toHaveBeenCalledWith(expect.objectContaining({ phoneNumber: '3515550142', amount: 1500 }));
});
