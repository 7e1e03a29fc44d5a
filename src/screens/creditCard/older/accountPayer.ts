import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { ServiceError } from '@/services/http/ServiceError';
import type { FormattedAccount } from '@/utils/formatAccount';

import { cardPayer } from '../payment/cardPayer';

export type AccountPayment = { card: CreditCardModel; account: FormattedAccount; amount: number };

/** Creates the function that pays the card from the account that the customer chose. It throws if the bank refuses. */
export function accountPayer(accountCurrency: string) {
  const currency = accountCurrency === 'USD' ? 'USD' : 'ARS';
  const pay = cardPayer();
  return async ({ card, account, amount }: AccountPayment): Promise<void> => {
    const failed = await pay({ card, accounts: [account], debits: [{ currency, amount }] });
    if (failed.length > 0) throw new ServiceError(undefined);
  };
}
