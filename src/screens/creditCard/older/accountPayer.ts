import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { ServiceError } from '@/services/http/ServiceError';
import type { FormattedAccount } from '@/utils/formatAccount';

import { cardPayer } from '../payment/cardPayer';

export type AccountPayment = { card: CreditCardModel; account: FormattedAccount; amount: number };

/** Pays the card with the account that the customer chose, once. Fails when the bank refuses. */
export function accountPayer(accountCurrency: string) {
  const currency = accountCurrency === 'USD' ? 'USD' : 'ARS';
  const pay = cardPayer();
  return async ({ card, account, amount }: AccountPayment): Promise<void> => {
    const failed = await pay({ card, accounts: [account], debits: [{ currency, amount }] });
    if (failed.length > 0) throw new ServiceError(undefined);
  };
}
