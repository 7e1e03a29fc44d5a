import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { TemplateService } from '@/services/TemplateService';
import { TransferService } from '@/services/TransferService';
import type { TransferRecord } from '@/services/TransferService.types';
import { currentDay } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

import type { ReceiptKind } from '../ReceiptKind';

const PAGE = 15;

export const transferReceipts: ReceiptKind<TransferRecord> = {
  titles: [getText('transfers.date'), getText('transfers.destination'), getText('transfers.amount')],
  pageSize: PAGE,
  getPage: (page) =>
    TransferService.getTransfers({ dateTo: currentDay(), pgPage: page, pgSize: PAGE, progPending: false }),
  cellsOf: ({ updated, destinationSubAccount, amount, currency }) => [
    Formatter.date(updated),
    capitalizeWords(destinationSubAccount.contact.fullName).trim(),
    Formatter.currency(amount, symbolOf(currency)),
  ],
  createReceipt: ({ token, destinationSubAccount: { contact } }) =>
    TemplateService.getTransferTicket({ token, destination: { name: contact.fullName } }),
};
