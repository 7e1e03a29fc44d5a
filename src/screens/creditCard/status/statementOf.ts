import type { CreditCardModel } from '@/services/CreditCardsService.types';

import { statementLeft } from '../payment/amountsToPay';
import type { Statement } from './statementStatus';

/** Returns the last statement of a card. */
export function statementOf(card: CreditCardModel): Statement {
  const { detail, hasStatements, inDebt, paymentInfo } = card;
  return {
    hasStatements,
    statementDate: detail.lastFinishDate,
    expirationDate: detail.lastDueDate,
    totalToPay: detail.totalToPay.value,
    minimumToPay: detail.minimumToPay.value,
    totalPaid: detail.totalPaid.value,
    dollarsDue: statementLeft(detail).dollars.value,
    inDebt,
    paymentType: paymentInfo ? paymentInfo.paymentType : 'UNKNOWN',
    debitSize: paymentInfo?.automaticDebit?.debitSize,
    stopDebit: paymentInfo?.stopDebit ?? paymentInfo?.automaticDebit?.stopDebit ?? false,
  };
}
