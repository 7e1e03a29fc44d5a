import { act, renderHook } from '@testing-library/react-native';

import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { orderEnded } from '@/utils/bankNews';

import { useGetScheduledTransfer } from './useGetScheduledTransfer';

test('an old number of scheduled transfers counts no more once the page opens, nor after a failure', async () => {
  const store = startStore();
  const count = () => store.current?.getState().app.scheduledTransferCount;
  AppActions.setScheduledTransferCount({ scheduledTransferCount: 3 });
  let answer: (all: ScheduledTransferRecord[]) => void = () => undefined;
  const list = jest.spyOn(ScheduledTransferService, 'getTransfers');
  list.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await renderHook(() => useGetScheduledTransfer());
  expect(count()).toBe(0);
  await act(async () => answer([{}, {}, { programmableEstate: 'FINISHED' }] as ScheduledTransferRecord[]));
  expect(count()).toBe(2);
  list.mockRejectedValue(new Error('down'));
  await act(async () => orderEnded({ isUnsure: false }));
  expect(count()).toBe(0);
});
