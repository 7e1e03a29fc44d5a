import { CryptoService } from '@/services/CryptoService';
import type { CryptoConfirmation, CryptoReceiptItem } from '@/services/CryptoService.types';
import { likeOrder } from '@/utils/testing/likeOrder';

import { orderSender } from './orderSender';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));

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
  jest.useFakeTimers();
  const told = orderSender(confirm)({ id: 'order', amount: '20000', from: 'ARS', to: 'LTC' });
  void jest.runAllTimersAsync();
  expect(await told).toMatchObject({ transactionId: '7', creditAmount: '0.1' });
  jest.useRealTimers();
});
