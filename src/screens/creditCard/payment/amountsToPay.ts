import type { CardAmount, CreditCardDetail } from '@/services/CreditCardsService.types';
import { exceeds } from '@/utils/exceeds';
import { roundAmount } from '@/utils/roundAmount';

export type AmountsToPay = { pesos: CardAmount; dollars: CardAmount; minimum: CardAmount };

export const amountLeft = ({ value, currency }: CardAmount, paid: CardAmount): CardAmount => ({
  value: Math.max(0, roundAmount(value - paid.value)),
  currency,
});

/** Returns the pesos that the last statement asks for. Its total is negative when the customer has paid ahead. */
export const totalDue = ({ totalToPay }: CreditCardDetail) => Math.max(0, totalToPay.value);

/** Returns the dollars of the last statement that the bank doesn't count as paid. */
export const dollarsUnpaid = ({ totalToPayUsd, totalPaidUsd }: CreditCardDetail) =>
  amountLeft(totalToPayUsd, totalPaidUsd);

/**
 * Returns what is left to pay of the last statement, in each currency. Pesos that exceed their total pay for the
 * dollars, which the bank may show only later.
 */
export function statementLeft(detail: CreditCardDetail) {
  const { totalToPay, totalPaid } = detail;
  const dollars = dollarsUnpaid(detail);
  return {
    pesos: amountLeft(totalToPay, totalPaid),
    dollars: totalPaid.value > totalDue(detail) ? { ...dollars, value: 0 } : dollars,
  };
}

/**
 * The amounts to offer for a payment: what is left of the last statement. A currency that the statement never asked for
 * can be paid ahead and, once the statement is paid, both can.
 */
export function amountsToPay(detail: CreditCardDetail): AmountsToPay {
  const { totalsToPay, totalToPayUsd } = detail;
  const { pesos, dollars } = statementLeft(detail);
  const isPaid = pesos.value === 0 && dollars.value === 0;
  return {
    pesos: isPaid || totalDue(detail) === 0 ? totalsToPay.ars : pesos,
    dollars:
      isPaid || totalToPayUsd.value === 0 ? amountLeft(totalsToPay.usd, dollarsUnpaid(detail)) : dollars,
    minimum: amountLeft(detail.minimumToPay, detail.totalPaid),
  };
}

/** Whether a balance is enough for an amount. `false` for an amount of 0, which can't be paid. */
export const covers = (balance: number | undefined, amount: number): boolean =>
  amount > 0 && !exceeds(amount, balance ?? 0);
