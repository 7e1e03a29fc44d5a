import { act, renderHook } from '@testing-library/react-native';

import { ServiceError } from '@/services/http/ServiceError';
import { ScheduledTransferService } from '@/services/ScheduledTransferService';
import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';

import { useEditScheduledTransfer } from './useEditScheduledTransfer';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));

const weekly = {
  groupProgramed: '123',
  amount: 1500,
  ejecutionDate: '2027-03-10',
  programmableType: 'ONEWEEK',
  programmableEstate: 'ACTIVE',
} as ScheduledTransferRecord;
const paused = { ...weekly, programmableEstate: 'PAUSED' } as const;

const UNKNOWN = 'No sabemos si tu operación se hizo';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['pause', 'the answer got lost, the list has it', 0, [paused], undefined],
  ['pause', 'nobody knows', 0, [weekly], UNKNOWN],
  ['pause', 'it was refused', 422, [weekly], /actualizar/],
  ['move', 'its new day came before the bank had it', 422, [weekly], /programada/],
  ['end', 'the answer got lost, the list lacks the series', 503, [], undefined],
  ['end', 'nobody knows if', 503, [weekly], UNKNOWN],
  ['end', 'the bank knows no such series, because its transfer was just made', 404, [], /cancelar/],
] as const)('the %s of a scheduled transfer: %s', async (wish, outcome, status, listed, told) => {
  SessionStore.user.token = `${wish} ${outcome}`; // another session, without unanswered orders from earlier cases
  const store = startStore();
  let known: readonly ScheduledTransferRecord[] = [weekly];
  async function fail() {
    known = listed;
    throw new ServiceError(status);
  }
  jest.spyOn(ScheduledTransferService, 'getTransfers').mockImplementation(async () => [...known]);
  jest.spyOn(ScheduledTransferService, 'editTransfer').mockImplementation(fail);
  jest.spyOn(ScheduledTransferService, 'deleteTransfer').mockImplementation(fail);
  const onDone = jest.fn();
  const { result } = await renderHook(() => useEditScheduledTransfer(onDone));
  await act(async () => {
    const { groupProgramed: groupProgrammed, amount, ejecutionDate, programmableType } = weekly;
    const change = { groupProgrammed, amount, ejecutionDate, programmableType, tokenValidate: null };
    const newDay = wish === 'move' ? '2020-01-31' : undefined;
    if (wish === 'end') result.current.deleteTransfer(groupProgrammed);
    else result.current.editTransfer({ ...change, programmableEstate: 'PAUSED' }, newDay);
    await jest.advanceTimersByTimeAsync(15_000);
  });
  expect(onDone).toHaveBeenCalledTimes(told ? 0 : 1);
  const { show, title = '' } = store.current?.getState().app.errorModal ?? {};
  expect(show ? title : undefined).toEqual(told && expect.stringMatching(told));
});
