import { act, renderHook } from '@testing-library/react-native';

import { AtmService } from '@/services/AtmService';
import type { Atm } from '@/services/AtmService.types';
import { AppActions } from '@/store/appSlice';

import { useAtms } from './useAtms';

const region = (latitude: number) => ({
  latitude,
  longitude: -58,
  latitudeDelta: 0.02,
  longitudeDelta: 0.02,
});
const machine = (address: string) => [{ geographicalData: { address } }] as Atm[];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('machines load once the map has come to rest, and a late answer never replaces a newer one', async () => {
  const answers: ((atms: Atm[]) => void)[] = [];
  const getAtms = jest
    .spyOn(AtmService, 'getAtms')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result } = await renderHook(useAtms);
  const look = async (latitude: number, ms = 500) => {
    await act(async () => {
      result.current.look(region(latitude));
      jest.advanceTimersByTime(ms);
    });
  };

  await look(-30, 400);
  await look(-31);
  await look(-31.001);
  await look(-32);
  expect(getAtms.mock.calls.map(([latitude]) => latitude)).toEqual([-31, -32]);
  expect(result.current.loading).toBe(true);

  await act(async () => answers[1]?.(machine('new')));
  await act(async () => answers[0]?.(machine('old')));
  expect(result.current.atms).toEqual(machine('new'));
  expect(result.current.loading).toBe(false);

  const showError = jest.spyOn(AppActions, 'showError').mockImplementation();
  getAtms.mockRejectedValueOnce(new Error('down'));
  await look(-33);
  expect(showError).toHaveBeenCalledTimes(1);
  expect(result.current.atms).toEqual(machine('new'));
  await look(-33);
  expect(getAtms).toHaveBeenCalledTimes(4);
});
