import { getText } from '@/i18n/getText';
import type { ConfirmDetail } from '@/navigation/confirm/ConfirmScreen.types';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import type { Exchange } from './Exchange';
import { writeExchangePrice } from './writeExchangePrice';

const pesos = (amount: number) => Formatter.currency(amount, '$');

const amountRows = ({ amounts, terms: { taxPais, taxAfip } }: Exchange): ConfirmDetail[] => [
  { title: getText('coinTransactions.ARSAmount'), value: pesos(amounts.debit) },
  { title: getText('coinTransactions.taxText'), value: pesos((amounts.debit * taxPais) / 100) },
  {
    title: getText('coinTransactions.taxAfip', { value: taxAfip }),
    value: pesos((amounts.debit * taxAfip) / 100),
  },
  { title: getText('coinTransactions.totalImport'), value: pesos(amounts.origin), kind: 'amount' },
];

/** Returns the rows of the confirmation. */
export const exchangeDetails = (exchange: Exchange): ConfirmDetail[] => [
  { title: getText('coinTransactions.priceReference'), value: writeExchangePrice(exchange) },
  ...(exchange.terms.isPurchase ? amountRows(exchange) : []),
  { title: getText('coinTransactions.date'), value: Formatter.date(bankToday()) },
  { title: getText('coinTransactions.concept'), value: getText('coinTransactions.conceptLegend') },
  { title: getText('coinTransactions.debitAccount'), value: exchange.origin.numberAccount, kind: 'number' },
  {
    title: getText('coinTransactions.destinationAccount'),
    value: exchange.destination.numberAccount,
    kind: 'number',
  },
  { title: getText('coinTransactions.entity'), value: getText('coinTransactions.companyName') },
];
