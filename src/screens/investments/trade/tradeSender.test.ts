import { CALLED_OFF, LOST_ANSWER } from '@/services/carefulSender';
import { DollarMepService } from '@/services/DollarMepService';
import type { MepHistoryItem } from '@/services/DollarMepService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { ARRIVAL_MS } from '@/utils/bankNews';
import { likeOrder } from '@/utils/testing/likeOrder';

import { purchaseSender } from './tradeSender';

jest.mock('@/utils/ask', () => ({ ask: async () => false }));
jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));

test('after a lost answer, a purchase that the bank lists with an unknown bond isn’t repeated without a question', async () => {
  jest.useFakeTimers();
  const earlier = { id: 1, instrument: 'AL30', flow: 'DEBIT', amount: 9 } as MepHistoryItem;
  const results = [earlier];
  jest
    .spyOn(DollarMepService, 'getMepHistory')
    .mockImplementation(async () => ({ results: [...results], page: 1, totalItems: results.length }));
  const buy = jest.spyOn(DollarMepService, 'buyMep').mockImplementation(
    likeOrder(async ({ debitAmount: amount }) => {
      results.unshift({ ...earlier, id: 2, instrument: 'GD30' as 'AL30', amount });
      throw new ServiceError(0);
    }),
  );
  const send = purchaseSender();
  async function press() {
    const failure = send({ tokenValidate: null, debitAmount: 50_000, rate: 1250, term: 'SPOT' }).catch(
      ({ code }: ServiceError) => code,
    );
    await jest.advanceTimersByTimeAsync(2 * ARRIVAL_MS);
    return failure;
  }
  expect(await press()).toBe(LOST_ANSWER);
  expect(await press()).toBe(CALLED_OFF);
  expect(buy).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
