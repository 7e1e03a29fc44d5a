import type { CardAmount, CreditCardDetail } from '@/services/CreditCardsService.types';
import { exceeds } from '@/utils/exceeds';
import { roundAmount } from '@/utils/roundAmount';

export type AmountsToPay = { pesos: CardAmount; dollars: CardAmount; minimum: CardAmount };

export const amountLeft = ({ value, currency }: CardAmount, paid: CardAmount): CardAmount => ({
  value: Math.max(0, roundAmount(value - paid.value)),
  currency,
});

/** What the last statement still asks for; once it is paid, all that is owed on the card. */
export function amountsToPay(detail: CreditCardDetail): AmountsToPay {
  const { totalsToPay, totalPaid } = detail;
  const pesos = amountLeft(detail.totalToPay, totalPaid);
  const dollars = amountLeft(detail.totalToPayUsd, detail.totalPaidUsd);
  return {
    pesos: pesos.value > 0 ? pesos : totalsToPay.ars,
    dollars: dollars.value > 0 ? dollars : totalsToPay.usd,
    minimum: amountLeft(detail.minimumToPay, totalPaid),
  };
}

/** Whether an account has the money for an amount. There is no paying nothing. */
export const covers = (balance: number | undefined, amount: number): boolean =>
  amount > 0 && !exceeds(amount, balance ?? 0);
