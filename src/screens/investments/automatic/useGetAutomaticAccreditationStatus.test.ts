import { act, renderHook } from '@testing-library/react-native';

import { addOpenModal } from '@/components/modals/openModals';
import { DollarMepService } from '@/services/DollarMepService';
import { ServiceError } from '@/services/http/ServiceError';
import { startStore } from '@/store/startStore';
import { PATIENCE_MS } from '@/utils/inTime';
import { noop } from '@/utils/noop';

import { useGetAutomaticAccreditationStatus } from './useGetAutomaticAccreditationStatus';

const askBank = jest.spyOn(DollarMepService, 'getAutomaticAccreditationStatus');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { sheet: 'no sheet is open', isBusy: false, times: 1 },
  { sheet: 'they have opened a sheet meanwhile', isBusy: true, times: 0 },
])('customers who have never chosen are asked $times times if $sheet', async ({ isBusy, times }) => {
  startStore();
  askBank.mockRejectedValue(new ServiceError(undefined, 'NO_AA_INFORMATION'));
  const askCustomer = jest.fn();
  const closeSheet = isBusy ? addOpenModal({ close: noop, isLeaving: () => false }) : noop;
  await renderHook(() => useGetAutomaticAccreditationStatus(askCustomer));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(askCustomer).toHaveBeenCalledTimes(times);
  closeSheet();
});

test('a setting that doesn’t come can soon be loaded again', async () => {
  startStore();
  askBank.mockReturnValue(new Promise(noop));
  const { result } = await renderHook(() => useGetAutomaticAccreditationStatus());
  await act(() => jest.advanceTimersByTimeAsync(PATIENCE_MS));
  expect(result.current).toMatchObject({ loading: false, hasFailed: true });
});
