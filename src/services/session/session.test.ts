import { IsCloseSession } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { HttpClient } from '@/services/http/HttpClient';
import { httpInstance } from '@/services/http/httpInstance';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { navigationRef } from '@/utils/navigationRef';

import { AppStateTimer } from './AppStateTimer';
import { endSession } from './endSession';

const MINUTE = 60_000;

describe('the session timer', () => {
  const action = jest.fn();
  const timer = new AppStateTimer(action, MINUTE);
  const pass = (ms: number) => jest.advanceTimersByTime(ms);
  const timesUp = () => action.mock.calls.length;

  beforeEach(() => {
    jest.useFakeTimers();
    action.mockClear();
    timer.start();
  });
  afterEach(() => {
    timer.stop();
    jest.useRealTimers();
  });

  test('runs out once, and only navigation restarts it', () => {
    pass(50_000);
    timer.resetIfEnabled();
    pass(MINUTE - 1);
    expect(timesUp()).toBe(0);
    pass(1);
    timer.resetIfEnabled();
    pass(2 * MINUTE);
    expect(timesUp()).toBe(1);
  });

  test.each([
    ['at the next navigation', () => timer.resetIfEnabled()],
    ['by the timer itself', () => pass(10_000)],
  ])('runs out after a sleep that stopped it, as noticed %s', (_, wake) => {
    jest.setSystemTime(Date.now() + 2 * MINUTE);
    wake();
    expect(timesUp()).toBe(1);
  });

  test('isn’t prolonged by a clock that is set back', () => {
    jest.setSystemTime(Date.now() - 60 * MINUTE);
    pass(MINUTE);
    expect(timesUp()).toBe(1);
  });

  test.each([
    ['it has run out after an absence longer than the time left', 61_000, 1],
    ['it has run out after an absence exactly as long as the time left', MINUTE, 1],
    ['it still runs after a shorter absence', 40_000, 0],
  ])('goes on in the background: %s', (_, away, ended) => {
    timer.onAppStateChange('background');
    pass(away);
    expect(timesUp()).toBe(0);
    timer.onAppStateChange('inactive');
    timer.onAppStateChange('active');
    expect(timesUp()).toBe(ended);
    pass(Math.max(0, MINUTE - away));
    expect(timesUp()).toBe(1);
  });
});

describe('the end of a session', () => {
  const request = jest.spyOn(httpInstance, 'request');
  const reset = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  let settle: Record<'answer' | 'fail', () => void>;

  beforeEach(async () => {
    startStore();
    await storage.setItem(IsCloseSession, 'false');
    SessionStore.user.token = 'kept';
    request.mockImplementation(
      () =>
        new Promise((resolve, reject) => {
          settle = { answer: () => resolve({ data: '' }), fail: () => reject({ code: 'ERR_NETWORK' }) };
        }),
    );
  });
  const soon = () => new Promise((resolve) => setTimeout(resolve, 20));

  test.each([
    ['answer', 'true'],
    ['fail', 'false'],
  ] as const)('doesn’t wait for the bank, whose logout call may %s', async (how, closed) => {
    endSession();
    expect(SessionStore.user.token).toBe('');
    expect(reset).toHaveBeenLastCalledWith(
      expect.objectContaining({ payload: { index: 0, routes: [{ name: 'RootStack' }] } }),
    );
    await soon();
    expect(request.mock.lastCall?.[0]).toMatchObject({
      data: { token: 'kept' },
      headers: { Authorization: 'Bearer kept' },
    });
    settle[how]();
    await soon();
    expect(await storage.getItem(IsCloseSession)).toBe(closed);
  });

  test('doesn’t mark the next session as closed, and drops late answers to the last one', async () => {
    const heard = jest.fn();
    HttpClient.get('api/v1/account').json().then(heard, heard);
    await soon();
    const late = settle;
    endSession();
    await soon();
    SessionStore.user.token = 'next';
    late.answer();
    settle.answer();
    await soon();
    expect(heard).not.toHaveBeenCalled();
    expect(await storage.getItem(IsCloseSession)).toBe('false');
  });
});
