import type { CryptoReceiptItem } from '@/services/CryptoService.types';
import type { ExchangeHistoryItem } from '@/services/ExchangeService.types';

import { cryptoReceipts } from './kinds/cryptoReceipts';
import { exchangeReceipts } from './kinds/exchangeReceipts';

const side = (currency: string) => ({ branch: '1', accountNumber: '2', currency, subAccountNumber: '0' });

test.each([
  ['ARS', 14_650, 'USD', ['09/03/24', '$14.650,00', 'u$s10,00']],
  ['USD', 10, 'ARS', ['09/03/24', 'u$s10,00', '$14.650,00']],
])('the receipt for %s %d shows the credited amount in %s', (from, amount, to, cells) => {
  const exchange: ExchangeHistoryItem = {
    amount,
    rate: 1465,
    subAccount: side(to),
    operation: { created: '2024-03-09T10:15:00', subAccount: side(from) },
  };
  expect(exchangeReceipts.cellsOf(exchange)).toEqual(cells);
});

test('crypto-currencies have eight decimals, and unknown ones are shown as pesos', () => {
  const operation = {
    id: '1',
    operationDate: '2024-03-09T10:15:00',
    originAmount: '0.00154321',
    originSymbol: 'BTC',
    destinationAmount: '219900.5',
    destinationSymbol: 'DOGE',
  } as unknown as CryptoReceiptItem;
  expect(cryptoReceipts.cellsOf(operation)).toEqual(['09/03/24', 'BTC0,00154321', '$219.900,50']);
});
