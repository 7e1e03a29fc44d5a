import { CurrenciesISOData, type CurrencyISOData } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { CryptoService } from '@/services/CryptoService';
import type { CryptoReceiptItem } from '@/services/CryptoService.types';
import Formatter from '@/utils/Formatter';

import { onlyPage } from '../onlyPage';
import type { ReceiptKind } from '../ReceiptKind';

function write(amount: CryptoReceiptItem['originAmount'], code: CryptoReceiptItem['originSymbol']): string {
  const { symbol, precision }: Partial<CurrencyISOData> = CurrenciesISOData[code] ?? {};
  return Formatter.currency(Number(amount), symbol, precision);
}

export const cryptoReceipts: ReceiptKind<CryptoReceiptItem> = {
  titles: [
    getText('coinTransactions.date'),
    getText('coinTransactions.originAmount'),
    getText('coinTransactions.destinationAmount'),
  ],
  pageSize: 1001,
  getPage: onlyPage(CryptoService.getReceipts),
  cellsOf: ({ operationDate, originAmount, originSymbol, destinationAmount, destinationSymbol }) => [
    Formatter.date(operationDate),
    write(originAmount, originSymbol),
    write(destinationAmount, destinationSymbol),
  ],
  createReceipt: ({ id }) => CryptoService.getReceipt(id),
};
