import { isArsCurrencyCode, symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { ExchangeService } from '@/services/ExchangeService';
import type { ExchangeHistoryItem } from '@/services/ExchangeService.types';
import { TemplateService } from '@/services/TemplateService';
import { currentDay } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import type { ReceiptKind } from '../ReceiptKind';

const PAGE = 15;

type Side = ExchangeHistoryItem['subAccount'];

const sideOf = ({ branch, accountNumber, currency, subAccountNumber }: Side) => ({
  accountNumber: `${branch}-${accountNumber}`,
  currency,
  subAccount: subAccountNumber,
});

/** Returns the credited amount of an exchange. `rate` is always the price of one unit of foreign currency in pesos. */
export const creditedBy = ({ amount, rate, operation }: ExchangeHistoryItem): number =>
  isArsCurrencyCode(operation.subAccount.currency) ? amount / rate : amount * rate;

export const exchangeReceipts: ReceiptKind<ExchangeHistoryItem> = {
  titles: [
    getText('coinTransactions.date'),
    getText('coinTransactions.amount'),
    getText('coinTransactions.exchange'),
  ],
  pageSize: PAGE,
  getPage: (page) =>
    ExchangeService.getExchangeOperations({ dateTo: currentDay(), pgPage: page, pgSize: PAGE }),
  cellsOf: (exchange) => [
    Formatter.date(exchange.operation.created),
    Formatter.currency(exchange.amount, symbolOf(exchange.operation.subAccount.currency)),
    Formatter.currency(creditedBy(exchange), symbolOf(exchange.subAccount.currency)),
  ],
  createReceipt: (exchange) =>
    TemplateService.exchangeTicket({
      creditAccount: sideOf(exchange.subAccount),
      debitAccount: sideOf(exchange.operation.subAccount),
      creditAmount: creditedBy(exchange),
      debitAmount: exchange.amount,
      rate: exchange.rate,
      ...(exchange.operation.taxes && { taxes: exchange.operation.taxes }),
      operationDateTime: exchange.operation.created,
    }),
};
