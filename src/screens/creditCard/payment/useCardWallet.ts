import type { CreditCardModel } from '@/services/CreditCardsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useStore } from '@/store/useStore';

import { type AmountsToPay, amountsToPay } from './amountsToPay';

const nothing = { value: 0, currency: undefined };

export type CardWallet = {
  /** The customer's card. */
  card: CreditCardModel | undefined;
  amounts: AmountsToPay;
  accounts: { pesos: SavingAccount | undefined; dollars: SavingAccount | undefined };
  balances: { pesos: number | undefined; dollars: number | undefined };
};

/** What there is to pay on the card, and with what. */
export function useCardWallet(): CardWallet {
  const card = useStore(({ app }) => app.creditCards?.[0]);
  const accounts = useStore(({ app }) => app.accounts);
  const pesos = accounts?.find(({ currency }) => currency === 'ARS');
  const dollars = accounts?.find(({ currency }) => currency === 'USD');
  return {
    card,
    amounts: card ? amountsToPay(card.detail) : { pesos: nothing, dollars: nothing, minimum: nothing },
    accounts: { pesos, dollars },
    balances: { pesos: pesos?.availableBalance, dollars: dollars?.availableBalance },
  };
}
