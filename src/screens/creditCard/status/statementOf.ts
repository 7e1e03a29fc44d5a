import type { CreditCardModel } from '@/services/CreditCardsService.types';

import { dollarsUnpaid, totalDue } from '../payment/amountsToPay';
import type { Statement } from './statementStatus';

/** Returns the last statement of a card. `hasPausedDebit` holds even if the bank doesn't report the pause yet. */
export function statementOf(
  card: CreditCardModel,
  { hasPausedDebit }: { hasPausedDebit: boolean },
): Statement {
  const { detail, hasStatements, inDebt, paymentInfo } = card;
  return {
    hasStatements,
    statementDate: detail.lastFinishDate,
    expirationDate: detail.lastDueDate,
    totalToPay: totalDue(detail),
    minimumToPay: detail.minimumToPay.value,
    totalPaid: detail.totalPaid.value,
    dollarsDue: dollarsUnpaid(detail).value,
    dollarsPaid: detail.totalPaidUsd.value,
    inDebt,
    paymentType: paymentInfo ? paymentInfo.paymentType : 'UNKNOWN',
    debitSize: paymentInfo?.automaticDebit?.debitSize,
    stopDebit: hasPausedDebit || (paymentInfo?.stopDebit ?? false),
  };
}
