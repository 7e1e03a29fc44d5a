import { EnumMessagesErrors } from '@/constants/EnumCrypto';
import { CryptoService } from '@/services/CryptoService';
import type { CryptoConfirmation, CryptoReceiptItem } from '@/services/CryptoService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { likeOrder } from '@/utils/testing/likeOrder';

import { orderSender } from './orderSender';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
jest.mock('@/utils/ask', () => ({ ask: async () => false }));

const order = { id: 'order', amount: '20000', from: 'ARS', to: 'LTC' } as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a purchase counts as done though the bank leaves its number out of the answer', async () => {
  const bought: CryptoReceiptItem[] = [];
  jest.spyOn(CryptoService, 'getReceipts').mockImplementation(async () => [...bought]);
  const confirm = likeOrder(async () => {
    bought.push({
      id: '7',
      originSymbol: 'ARS',
      originAmount: '20000',
      destinationSymbol: 'LTC',
      destinationAmount: '0.1',
    } as CryptoReceiptItem);
    return { debitAmount: '20000', creditAmount: '0.1' } as CryptoConfirmation;
  });
  const told = orderSender(confirm)(order);
  void jest.runAllTimersAsync();
  expect(await told).toMatchObject({ transactionId: '7', creditAmount: '0.1' });
});

test('after a purchase that was paid but not delivered, the customer is asked before another one', async () => {
  jest.spyOn(CryptoService, 'getReceipts').mockResolvedValue([]);
  const refusal = new ServiceError(409, EnumMessagesErrors.CRYPTO_ACCREDIT_ERROR);
  const confirmation = () => orderSender(likeOrder(() => Promise.reject(refusal)));
  await expect(confirmation()(order)).rejects.toBe(refusal);
  expect(await confirmation().isWanted()).toBe(false);
});
