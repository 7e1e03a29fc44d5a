import { SESSION_MINUTES } from '@/constants/config';
import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { SavingAccountService } from '@/services/SavingAccountService';
import { SessionTimeout } from '@/services/session/SessionTimeout';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { navigationRef } from '@/utils/navigationRef';
import { timeout } from '@/utils/wait';

import { orderOnce } from './orderOnce';

const store = startStore();
const errorSheet = () => store.current?.getState().app.errorModal;
jest.spyOn(SavingAccountService, 'getSavingsAccount').mockRejectedValue(new ServiceError(500));
const goTo = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();

const send = jest.fn();
const onRefused = jest.fn();
const onAccepted = jest.fn();
const press = (order = orderOnce({ send, onRefused, onAccepted })) => ({ order, told: order('pay 10') });

beforeEach(() => {
  for (const mock of [send, onRefused, onAccepted, goTo]) mock.mockReset();
  send.mockResolvedValue('receipt');
});

test('an accepted order isn’t sent again, however often the button is pressed', async () => {
  const { order, told } = press();
  await Promise.all([told, order('pay 10')]);
  await order('pay 20');
  expect(send).toHaveBeenCalledTimes(1);
  expect(onAccepted).toHaveBeenLastCalledWith('receipt', 'pay 10');
});

test('a refused order can be sent again', async () => {
  const refusal = new ServiceError(422, 'NO_LIMIT');
  send.mockRejectedValueOnce(refusal);
  const { order, told } = press();
  await told;
  expect(onRefused).toHaveBeenCalledWith(refusal, 'pay 10');
  expect(onAccepted).not.toHaveBeenCalled();
  await order('pay 5');
  expect(onAccepted).toHaveBeenCalledWith('receipt', 'pay 5');
});

test('an order restarts the session’s time, and isn’t sent if that has run out during a sleep', async () => {
  jest.useFakeTimers();
  SessionStore.user.token = 'session';
  SessionTimeout.start();
  const minute = 60_000;
  for (const [pause, presses] of [
    [SESSION_MINUTES - 1, 1],
    [SESSION_MINUTES - 1, 2],
    [SESSION_MINUTES + 1, 2],
  ] as const) {
    jest.setSystemTime(Date.now() + pause * minute);
    await press().told;
    expect(send).toHaveBeenCalledTimes(presses);
  }
  SessionTimeout.stop();
  jest.useRealTimers();
});

test('a press only ends once the refusal has been shown, so that no second order begins before', async () => {
  send.mockRejectedValueOnce(new ServiceError(422));
  const told = jest.fn();
  onRefused.mockImplementation(() => timeout(20).then(told));
  await press().told;
  expect(told).toHaveBeenCalled();
});

test.each([
  [
    'at once',
    () => {
      throw new Error('A field is missing');
    },
  ],
  ['later', () => Promise.reject(new Error('No receipt'))],
])('an error of the app (%s) once the order is accepted only shows the home', async (_, fail) => {
  onAccepted.mockImplementation(fail);
  await press().told;
  expect(onRefused).not.toHaveBeenCalled();
  expect(errorSheet()).toMatchObject({ show: false });
  expect(goTo.mock.lastCall?.[0]).toMatchObject({ payload: { routes: [{ name: 'HomeStack' }] } });
});

test('an order that has arrived after a lost answer is shown as done, without another second factor', async () => {
  const isWanted = jest.fn().mockResolvedValueOnce(true).mockResolvedValueOnce('done');
  const order = orderOnce({ send, isWanted, onRefused, onAccepted });
  expect(await order.isWanted()).toBe(true);
  send.mockRejectedValueOnce(new ServiceError(undefined, LOST_ANSWER));
  await order('pay 10');
  expect(await order.isWanted()).toBe(false);
  expect(onAccepted).toHaveBeenCalledWith('receipt', 'pay 10');
});

test('after a lost answer the customer reads that the result is unknown', async () => {
  send.mockRejectedValue(new ServiceError(undefined, LOST_ANSWER));
  await press().told;
  expect(onRefused).not.toHaveBeenCalled();
  expect(errorSheet()).toMatchObject({ show: true, title: 'No sabemos si tu operación se hizo' });
});
