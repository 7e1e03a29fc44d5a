import { getText } from '@/i18n/getText';
import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import Formatter from '@/utils/Formatter';

import { onlyPage } from '../onlyPage';
import type { ReceiptKind } from '../ReceiptKind';

/** Returns the day in ISO format. The wallet sends it as "31/12/2024". */
const dayOf = (moment: string) => moment.slice(0, 10).split('/').reverse().join('-');

export const walletReceipts: ReceiptKind<ModoPaymentResult> = {
  titles: [getText('coinTransactions.date'), getText('modo.commerce'), getText('transfers.amount')],
  isCentred: true,
  pageSize: 1001,
  getPage: onlyPage(async () => (await ModoService.getMovements()).tickets),
  keyOf: ({ bank_payment_id }) => bank_payment_id,
  cellsOf: ({ created_at, merchant_name = '', total_amount, currency, status }) => [
    Formatter.date(dayOf(created_at)),
    isPaymentUnderWay({ status }) ? `${merchant_name} (${getText('modo.underWay')})` : merchant_name,
    Formatter.currencyWithSpace(total_amount, currency),
  ],
  whyNone: (payment) =>
    isPaymentUnderWay(payment)
      ? { title: getText('modo.errors.paymentUnderWay'), text: getText('modo.receiptLater') }
      : undefined,
  createReceipt: (payment) =>
    ModoService.receiptModo({ ...payment, merchant_name: payment.merchant_name ?? '' }),
};
