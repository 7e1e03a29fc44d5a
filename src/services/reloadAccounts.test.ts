import { orderEnded } from '@/utils/bankNews';
import { noop } from '@/utils/noop';

import { keepAccountsFresh, reloadAccounts } from './reloadAccounts';
import { SavingAccountService } from './SavingAccountService';

test('after a lost answer, the balance is asked for again if the first question hangs', async () => {
  jest.useFakeTimers();
  const start = Date.now();
  const asked: number[] = [];
  const hang = () => new Promise<never>(noop);
  jest.spyOn(SavingAccountService, 'getSavingsAccount').mockImplementation(hang);
  jest.spyOn(SavingAccountService, 'getBalances').mockImplementation(async () => {
    asked.push((Date.now() - start) / 1000);
    return [];
  });
  keepAccountsFresh();
  orderEnded({ isUnsure: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(asked).toEqual([9]);
  jest.useRealTimers();
});

test('half a minute after an outage, however long, the balance is up to date', async () => {
  jest.useFakeTimers();
  const end = Date.now() + 5 * 60_000;
  const isFresh = jest.fn();
  void reloadAccounts(async () => {
    if (Date.now() < end) throw new Error('down');
    return [];
  }).then(isFresh);
  await jest.advanceTimersByTimeAsync(5.5 * 60_000);
  expect(isFresh).toHaveBeenCalled();
  jest.useRealTimers();
});
