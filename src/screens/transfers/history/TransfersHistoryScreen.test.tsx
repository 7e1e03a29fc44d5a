import { act, screen } from '@testing-library/react-native';

import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { TransferService } from '@/services/TransferService';
import { orderEnded } from '@/utils/bankNews';
import { PATIENCE_MS } from '@/utils/inTime';
import { renderScreen } from '@/utils/testing/renderScreen';

import { TransfersHistoryScreen } from './TransfersHistoryScreen';

const box = () => screen.queryByTestId('ScheduledTransfersSection');

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(TransferService, 'getTransfers').mockResolvedValue([]);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['has no box for scheduled transfers if there are none', PATIENCE_MS - 1000, false],
  ['keeps the box if it turns out late that there are none, so that no row moves', PATIENCE_MS + 1000, true],
])('the history %s', async (_, answeredAfter, isThere) => {
  let answer: (all: ScheduledTransferRecord[]) => void = () => undefined;
  jest
    .spyOn(ScheduledTransferService, 'getTransfers')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await renderScreen(TransfersHistoryScreen);
  await act(() => jest.advanceTimersByTimeAsync(answeredAfter));
  expect(screen.queryByTestId('TransfersHistoryScreen.loader') === null).toBe(isThere);
  await act(async () => answer([]));
  expect(screen.queryByTestId('TransfersHistoryScreen.loader')).toBeNull();
  expect(box() !== null).toBe(isThere);
});

test('after an order, a loader covers the old scheduled transfers, which may lack it', async () => {
  const list = jest.spyOn(ScheduledTransferService, 'getTransfers');
  list.mockResolvedValueOnce([
    { groupProgramed: '1', contactFullName: 'ANA PAZ' } as ScheduledTransferRecord,
  ]);
  list.mockReturnValue(new Promise(() => undefined));
  await renderScreen(() => <TransfersHistoryScreen showTransfer />);
  expect(screen.getByText('Ana Paz')).toBeVisible();
  expect(screen.queryByRole('progressbar')).toBeNull();
  await act(async () => orderEnded({ isUnsure: false }));
  expect(screen.getByRole('progressbar')).toBeVisible();
});
