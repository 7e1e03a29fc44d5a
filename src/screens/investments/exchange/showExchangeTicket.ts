import { getText } from '@/i18n/getText';
import { TAXES } from '@/services/ExchangeService.types';
import { TemplateService } from '@/services/TemplateService';
import type { ExchangeTicketRequest } from '@/services/TemplateService.types';
import { showDocument } from '@/store/showDocument';
import type { FormattedAccount } from '@/utils/formatAccount';
import { showMessageInfo } from '@/utils/showMessageInfo';
import type { WaitFor } from '@/utils/useLoading';

import type { Exchange } from './Exchange';

const sideOf = ({ numberAccountTicket, currency, subAccount }: FormattedAccount) => ({
  accountNumber: numberAccountTicket,
  currency,
  subAccount,
});

function requestOf({ origin, destination, terms, amounts }: Exchange, at: string): ExchangeTicketRequest {
  const { isPurchase, taxPais, taxAfip, price } = terms;
  const tax = (type: string, percentage: number) => ({
    type,
    percentage,
    amount: (amounts.debit * percentage) / 100,
  });
  return {
    creditAccount: sideOf(destination),
    debitAccount: sideOf(origin),
    creditAmount: amounts.credit,
    debitAmount: amounts.debit,
    rate: price,
    ...(isPurchase && { taxes: [tax(TAXES.TAX_27541, taxPais), tax(TAXES.TAX_RG_4815, taxAfip)] }),
    operationDateTime: at,
  };
}

/** Opens the receipt of an exchange. `at` is when the exchange was made, not when the receipt is opened. */
export function showExchangeTicket(exchange: Exchange, at: string, waitFor: WaitFor): Promise<void> {
  const name = exchange.terms.isPurchase ? 'comprobante_compra' : 'comprobante_venta';
  return showDocument(waitFor(TemplateService.exchangeTicket(requestOf(exchange, at), name)), () =>
    showMessageInfo('', getText('coinTransactions.pdfError')),
  );
}
