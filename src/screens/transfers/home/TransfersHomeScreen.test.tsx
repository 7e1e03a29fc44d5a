import { act, fireEvent, screen } from '@testing-library/react-native';

import { ContactsService } from '@/services/ContactsService';
import type { TransferContact } from '@/services/ContactsService.types';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { TransferService } from '@/services/TransferService';
import { orderEnded } from '@/utils/bankNews';
import { renderScreen } from '@/utils/testing/renderScreen';

import { TransfersHomeScreen } from './TransfersHomeScreen';

jest.mock('@/services/flowStatus/whyClosed');
beforeEach(() => orderEnded({ isUnsure: false })); // otherwise, all pages share the first test's contacts

test.each([
  ['opens once the contacts have loaded', false],
  ['stays closed if the customer has opened another page meanwhile', true],
])('the notice that no more transfers can be scheduled %s', async (_, leaves) => {
  jest.mocked(whyClosed).mockResolvedValue(undefined);
  let answer: (all: TransferContact[]) => void = () => undefined;
  jest.spyOn(ContactsService, 'get').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  jest.spyOn(TransferService, 'getTransfers').mockResolvedValue([]);
  const series = ['1', '2', '3'].map((groupProgramed) => ({ groupProgramed, programmableEstate: 'ACTIVE' }));
  jest
    .spyOn(ScheduledTransferService, 'getTransfers')
    .mockResolvedValue(series as unknown as ScheduledTransferRecord[]);
  const { isFocused, addListener } = await renderScreen(TransfersHomeScreen);
  const see = (isSeen: boolean) =>
    act(async () => {
      isFocused.mockReturnValue(isSeen);
      for (const [, listener] of addListener.mock.calls as unknown as [string, () => void][]) listener();
    });

  await fireEvent.press(screen.getByText('Programar transferencia'));
  if (leaves) await see(false);
  await act(async () => answer([]));
  if (leaves) await see(true);
  expect(screen.queryByText('Alcanzaste tu límite de transferencias programadas') === null).toBe(leaves);
});
