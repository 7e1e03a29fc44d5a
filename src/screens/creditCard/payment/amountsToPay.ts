import type { CardAmount, CreditCardDetail } from '@/services/CreditCardsService.types';
import { exceeds } from '@/utils/exceeds';

export type AmountsToPay = { pesos: CardAmount; dollars: CardAmount; minimum: CardAmount };

const cents = (amount: number) => Math.round(amount * 100);

const less = ({ value, currency }: CardAmount, paid: CardAmount): CardAmount => ({
  value: Math.max(0, cents(value) - cents(paid.value)) / 100,
  currency,
});

/** What the last statement still asks for; once it is paid, all that is owed on the card. */
export function amountsToPay(detail: CreditCardDetail): AmountsToPay {
  const { totalsToPay, totalPaid } = detail;
  const pesos = less(detail.totalToPay, totalPaid);
  const dollars = less(detail.totalToPayUsd, detail.totalPaidUsd);
  return {
    pesos: pesos.value > 0 ? pesos : totalsToPay.ars,
    dollars: dollars.value > 0 ? dollars : totalsToPay.usd,
    minimum: less(detail.minimumToPay, totalPaid),
  };
}

/** Whether an account has the money for an amount. There is no paying nothing. */
export const covers = (balance: number | undefined, amount: number): boolean =>
  amount > 0 && !exceeds(amount, balance ?? 0);
