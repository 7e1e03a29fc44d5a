import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { useAccountIn } from '@/store/useAccountIn';
import { useStore } from '@/store/useStore';

import { type AmountsToPay, amountsToPay } from './amountsToPay';

const nothing = { value: 0, currency: undefined };

type CardWallet = {
  /** The customer's card. */
  card: CreditCardModel | undefined;
  amounts: AmountsToPay;
  balances: { pesos: number | undefined; dollars: number | undefined };
};

/** Returns the customer's card, its amounts to pay and the balances that can pay them. */
export function useCardWallet(): CardWallet {
  const card = useStore(({ app }) => app.creditCards?.[0]);
  const pesos = useAccountIn('ARS');
  const dollars = useAccountIn('USD');
  return {
    card,
    amounts: card ? amountsToPay(card.detail) : { pesos: nothing, dollars: nothing, minimum: nothing },
    balances: { pesos: pesos?.availableBalance, dollars: dollars?.availableBalance },
  };
}
