import type { CardAmount, CreditCardDetail } from '@/services/CreditCardsService.types';
import { exceeds } from '@/utils/exceeds';
import { roundAmount } from '@/utils/roundAmount';

export type AmountsToPay = { pesos: CardAmount; dollars: CardAmount; minimum: CardAmount };

/** Returns 0 if the bank owes the customer money, for example after a refund. */
const amountLeft = ({ value, currency }: CardAmount, paid?: CardAmount): CardAmount => ({
  value: Math.max(0, roundAmount(value - (paid?.value ?? 0))),
  currency,
});

/** Returns the pesos that the last statement asks for. Its total is negative when the customer has paid ahead. */
export const totalDue = ({ totalToPay }: CreditCardDetail) => Math.max(0, totalToPay.value);

/**
 * Returns what is left to pay of the last statement. Surplus pesos may pay for its dollars, but only the bank knows how
 * many. Until it counts the dollars as paid, customers can still pay them, even if `statementStatus` asks for nothing.
 */
export const statementLeft = (detail: CreditCardDetail): AmountsToPay => ({
  pesos: amountLeft(detail.totalToPay, detail.totalPaid),
  dollars: amountLeft(detail.totalToPayUsd, detail.totalPaidUsd),
  minimum: amountLeft(detail.minimumToPay, detail.totalPaid),
});

/** Whether nothing is left to pay of the last statement. */
export function isStatementPaid(detail: CreditCardDetail): boolean {
  const { pesos, dollars } = statementLeft(detail);
  return pesos.value === 0 && dollars.value === 0;
}

/**
 * The amounts to offer for a payment: what is left of the last statement. A currency that the statement never asked for
 * can be paid ahead and, once the statement is paid, both can.
 */
export function amountsToPay(detail: CreditCardDetail): AmountsToPay {
  const { totalsToPay, totalToPayUsd } = detail;
  const { pesos, dollars, minimum } = statementLeft(detail);
  const isPaid = isStatementPaid(detail);
  return {
    pesos: isPaid || totalDue(detail) === 0 ? amountLeft(totalsToPay.ars) : pesos,
    dollars: isPaid || totalToPayUsd.value === 0 ? amountLeft(totalsToPay.usd) : dollars,
    minimum,
  };
}

/** Whether a balance is enough for an amount. `false` for an amount of 0, which can't be paid. */
export const covers = (balance: number | undefined, amount: number): boolean =>
  amount > 0 && !exceeds(amount, balance ?? 0);
