import { ServiceError } from '@/services/http/ServiceError';
import { SubeService } from '@/services/SubeService';
import type { SubeChargeResult, SubeLoad } from '@/services/SubeService.types';
import { ask } from '@/utils/ask';
import { likeOrder } from '@/utils/testing/likeOrder';

import { type SubeOrder, subeSender } from './subeSender';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
jest.mock('@/utils/ask', () => ({ ask: jest.fn(async () => true) }));

/** Returns an order to load a card. All cards belong to Abril, whose name is typed differently each time. */
const order = (cardNumber: string, typed: string) =>
  ({ card: { cardNumber, cardOwnerFullName: typed }, amount: 1000, account: {} }) as SubeOrder;

test('a load is recognised whatever name was typed, and never mistaken for one onto another card', async () => {
  jest.useFakeTimers();
  const loads: SubeLoad[] = [];
  const fates = ['late', 'never', 'made', 'made', 'empty'];
  jest.spyOn(SubeService, 'getLoadedCards').mockImplementation(async () => [...loads]);
  const charge = jest.spyOn(SubeService, 'chargeSube').mockImplementation(
    likeOrder(async () => {
      const fate = fates.shift();
      const created = `2026-03-10 10:00:0${loads.length}`;
      if (fate === 'empty') return {} as SubeChargeResult;
      if (fate !== 'never') loads.unshift({ cardOwnerFullName: 'Abril Ferreyra', created, amount: 1000 });
      if (fate !== 'made') throw new ServiceError(0);
      return { subeTransactionId: loads.length, created };
    }),
  );
  const load = async (...card: [string, string]) => {
    const made = subeSender({ isNew: false })(order(...card)).catch(({ code }: ServiceError) => code);
    await jest.runAllTimersAsync();
    return made;
  };

  expect(await load('1', 'abril')).toMatchObject({ created: '2026-03-10 10:00:00' });
  expect(await load('1', 'Abril F.')).toBe('LOST_ANSWER');
  expect(await load('2', 'Abril')).toMatchObject({ subeTransactionId: 2 });
  expect(await load('1', 'Abril')).toMatchObject({ subeTransactionId: 3 });
  expect(await load('1', 'Abril')).toBe('LOST_ANSWER'); // an answer without the load's number proves nothing
  expect(charge).toHaveBeenCalledTimes(5);
  expect(ask).toHaveBeenCalledTimes(3); // before each later load, since the second could still appear
  jest.useRealTimers();
});
