import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { FixedTermService } from '@/services/FixedTermService';
import type { FixedTerm } from '@/services/FixedTermService.types';
import { fixedTermTicketOf } from '@/services/fixedTermTicketOf';
import { TemplateService } from '@/services/TemplateService';
import { currentDay } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import { onlyPage } from '../onlyPage';
import type { ReceiptKind } from '../ReceiptKind';

export const fixedTermReceipts: ReceiptKind<FixedTerm> = {
  titles: [
    getText('fixedTerms.pendings.creationDate'),
    getText('fixedTerms.pendings.dateOfPay'),
    getText('fixedTerms.pendings.totalPay'),
  ],
  hasLongTitles: true,
  pageSize: 10_000,
  getPage: onlyPage(() => FixedTermService.pendings(false, currentDay())),
  cellsOf: ({ creationDate, expirationDate, amountToPay, interest, currencyCode }) => [
    Formatter.date(creationDate),
    Formatter.date(expirationDate),
    Formatter.currency(amountToPay + interest, symbolOf(currencyCode)),
  ],
  createReceipt: (deposit) => TemplateService.getFixedTermTicket(fixedTermTicketOf(deposit)),
};
