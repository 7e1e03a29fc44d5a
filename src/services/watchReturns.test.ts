import * as appState from '@/platform/appState';
import SessionStore from '@/store/SessionStore';
import { bankNews } from '@/utils/bankNews';
import { noop } from '@/utils/noop';

import { watchReturns } from './watchReturns';

test.each([
  ['refresh after 6 seconds in another app', 6, 'token', 1],
  ['stay as they are after a prompt of the system', 3, 'token', 0],
  ['ask the bank for nothing after a logout', 60, '', 0],
])('the pages %s', async (_, seconds, token, refreshes) => {
  jest.useFakeTimers();
  let tell: Parameters<typeof appState.onAppState>[0] = noop;
  jest.spyOn(appState, 'onAppState').mockImplementation((listener) => {
    tell = listener;
    return noop;
  });
  SessionStore.user.token = token;
  const { returns } = bankNews();
  watchReturns();
  tell('background');
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  tell('active');
  await jest.advanceTimersByTimeAsync(1000);
  expect(bankNews().returns - returns).toBe(refreshes);
  jest.useRealTimers();
});
