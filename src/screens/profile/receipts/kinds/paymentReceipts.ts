import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { PaymentService } from '@/services/PaymentService';
import type { PaymentHistoryItem } from '@/services/PaymentService.types';
import { paymentTicketOf } from '@/services/paymentTicketOf';
import { TemplateService } from '@/services/TemplateService';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

import type { ReceiptKind } from '../ReceiptKind';

const PAGE = 15;

export const paymentReceipts: ReceiptKind<PaymentHistoryItem> = {
  titles: [getText('payments.date'), getText('payments.service'), getText('payments.amount')],
  pageSize: PAGE,
  getPage: async (page) => (await PaymentService.getHistory({ page, pageSize: PAGE })).results,
  cellsOf: ({ paymentDate, paymentService, amount, currency }) => [
    Formatter.date(paymentDate),
    capitalizeWords(paymentService.organizationDescription).trim(),
    Formatter.currency(amount, symbolOf(currency)),
  ],
  createReceipt: (payment) => TemplateService.getPMCTicket(paymentTicketOf(payment)),
};
