import { act, renderHook } from '@testing-library/react-native';

import { DollarMepService } from '@/services/DollarMepService';
import { AppActions, storedApp } from '@/store/appSlice';
import { startStore } from '@/store/startStore';
import { orderEnded } from '@/utils/bankNews';

import { useMepLimits } from './useMepLimits';

const isErrorShown = () => storedApp().errorModal.show;

test('limits that fail to load are reported, but not after a purchase, which would then seem refused', async () => {
  startStore();
  const ask = jest.spyOn(DollarMepService, 'getBuyMinValue').mockRejectedValue(new Error('down'));
  const { result } = await renderHook(useMepLimits);
  expect(isErrorShown()).toBe(true);

  ask.mockResolvedValueOnce({} as Awaited<ReturnType<typeof DollarMepService.getBuyMinValue>>);
  await act(async () => result.current.askAgain());
  AppActions.showError({ errorModal: { show: false } });
  await act(async () => orderEnded({ isUnsure: false }));
  expect(result.current.hasFailed).toBe(true);
  expect(isErrorShown()).toBe(false);
});
