import type { CardAmount, CreditCardDetail } from '@/services/CreditCardsService.types';
import { exceeds } from '@/utils/exceeds';
import { roundAmount } from '@/utils/roundAmount';

export type AmountsToPay = { pesos: CardAmount; dollars: CardAmount; minimum: CardAmount };

export const amountLeft = ({ value, currency }: CardAmount, paid: CardAmount): CardAmount => ({
  value: Math.max(0, roundAmount(value - paid.value)),
  currency,
});

/** What the last statement still asks for; once both currencies are paid, all that is owed on the card. */
export function amountsToPay(detail: CreditCardDetail): AmountsToPay {
  const { totalsToPay, totalPaid } = detail;
  const pesos = amountLeft(detail.totalToPay, totalPaid);
  const dollars = amountLeft(detail.totalToPayUsd, detail.totalPaidUsd);
  const isPaid = pesos.value === 0 && dollars.value === 0;
  return {
    pesos: isPaid ? totalsToPay.ars : pesos,
    dollars: isPaid ? totalsToPay.usd : dollars,
    minimum: amountLeft(detail.minimumToPay, totalPaid),
  };
}

/** Whether an account has the money for an amount. There is no paying nothing. */
export const covers = (balance: number | undefined, amount: number): boolean =>
  amount > 0 && !exceeds(amount, balance ?? 0);
