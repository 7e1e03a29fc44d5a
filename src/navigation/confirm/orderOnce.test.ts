import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { SavingAccountService } from '@/services/SavingAccountService';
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

test('what the bank has taken isn’t sent again, whatever is pressed and however often', async () => {
  const { order, told } = press();
  await Promise.all([told, order('pay 10')]);
  await order('pay 20');
  expect(send).toHaveBeenCalledTimes(1);
  expect(onAccepted).toHaveBeenLastCalledWith('receipt', 'pay 10');
});

test('what it has refused may be sent again', async () => {
  const refusal = new ServiceError(422, 'NO_LIMIT');
  send.mockRejectedValueOnce(refusal);
  const { order, told } = press();
  await told;
  expect(onRefused).toHaveBeenCalledWith(refusal, 'pay 10');
  expect(onAccepted).not.toHaveBeenCalled();
  await order('pay 5');
  expect(onAccepted).toHaveBeenCalledWith('receipt', 'pay 5');
});

test('the loader stays until a refusal is told, or a second order would begin under the first one’s failure', async () => {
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
])('a fault of ours after its yes (%s) shows the home, never a failure', async (_, fail) => {
  onAccepted.mockImplementation(fail);
  await press().told;
  expect(onRefused).not.toHaveBeenCalled();
  expect(errorSheet()).toMatchObject({ show: false });
  expect(goTo.mock.lastCall?.[0]).toMatchObject({ payload: { routes: [{ name: 'HomeStack' }] } });
});

test('an order that turns out to have arrived is told before the second factor', async () => {
  const isWanted = jest.fn().mockResolvedValueOnce(true).mockResolvedValueOnce('done');
  const order = orderOnce({ send, isWanted, onRefused, onAccepted });
  expect(await order.isWanted()).toBe(true);
  send.mockRejectedValueOnce(new ServiceError(undefined, LOST_ANSWER));
  await order('pay 10');
  expect(await order.isWanted()).toBe(false);
  expect(onAccepted).toHaveBeenCalledWith('receipt', 'pay 10');
});

test('while nobody knows whether it was taken, the customer is told just that', async () => {
  send.mockRejectedValue(new ServiceError(undefined, LOST_ANSWER));
  await press().told;
  expect(onRefused).not.toHaveBeenCalled();
  expect(errorSheet()).toMatchObject({ show: true, title: 'No sabemos si tu operación se hizo' });
});
