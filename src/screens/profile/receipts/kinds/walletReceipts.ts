import { getText } from '@/i18n/getText';
import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import { isPaymentVoid } from '@/services/isPaymentVoid';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import Formatter from '@/utils/Formatter';
import { fromDayFirst } from '@/utils/fromDayFirst';

import { onlyPage } from '../onlyPage';
import type { ReceiptKind } from '../ReceiptKind';

const outcomeOf = ({ status }: ModoPaymentResult) => getText(`modo.outcomes.${status}`);

/** Why a payment has no receipt, or not yet. */
function whyNone(payment: ModoPaymentResult) {
  if (isPaymentUnderWay(payment))
    return { title: getText('modo.errors.paymentUnderWay'), text: getText('modo.receiptLater') };
  if (!isPaymentVoid(payment)) return undefined;
  const text = getText('modo.noReceiptDetail', { outcome: outcomeOf(payment) });
  return { title: getText('modo.noReceipt'), text };
}

export const walletReceipts: ReceiptKind<ModoPaymentResult> = {
  titles: [getText('coinTransactions.date'), getText('modo.commerce'), getText('transfers.amount')],
  isCentred: true,
  pageSize: 1001,
  getPage: onlyPage(async () => (await ModoService.getMovements()).tickets),
  cellsOf(payment) {
    const outcome = outcomeOf(payment);
    return [
      Formatter.date(fromDayFirst(payment.created_at)),
      outcome ? `${payment.merchant_name} (${outcome})` : payment.merchant_name,
      Formatter.currencyWithSpace(payment.total_amount, payment.currency),
    ];
  },
  whyNone,
  createReceipt: ModoService.receiptModo,
};
