import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { isMethodChanging } from '@/services/creditCards/isMethodChanging';

import { statementLeft, totalDue } from '../payment/amountsToPay';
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
    dollarsDue: statementLeft(detail).dollars.value,
    dollarsPaid: detail.totalPaidUsd.value,
    inDebt,
    paymentType: !paymentInfo || isMethodChanging(paymentInfo) ? 'UNKNOWN' : paymentInfo.paymentType,
    debitSize: paymentInfo?.automaticDebit?.debitSize,
    // Customers who have changed to manual payment since then have no debit to pause.
    stopDebit: paymentInfo?.paymentType !== 'MANUAL' && (hasPausedDebit || (paymentInfo?.stopDebit ?? false)),
  };
}
