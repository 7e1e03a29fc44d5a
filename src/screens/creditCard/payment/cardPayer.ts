import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardPayment, CreditCardModel, PaymentReceiptEntry } from '@/services/CreditCardsService.types';
import { carefulSender, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { bankToday } from '@/utils/bankToday';

import type { Debit } from './debitsOf';

export type CardOrder = {
  card: CreditCardModel;
  debits: readonly Debit[];
  accounts: readonly SavingAccount[];
};

const { ERROR_PAGO_TC_ARS, ERROR_PAGO_TC_USD } = Events.TARJETA_DE_CREDITO;

const sender = () =>
  carefulSender<CardPayment, PaymentReceiptEntry>({
    send: CreditCardsService.pay,
    list: () => CreditCardsService.getReceiptOfPayments(bankToday().format('YYYY-MM-DD')),
    nameOf: ({ cobNumber }) => String(cobNumber),
    isSame: (known, { amount }) => known.amount === amount,
    refusals: [],
  });

/**
 * Makes the debits of one confirmation, one after the other, and tells which currencies didn't go through. Each is a
 * payment of its own: one that fails leaves the other done. As long as nobody knows what became of one, the whole order
 * counts as lost, and whoever confirms again pays only what hasn't arrived.
 */
export function cardPayer(currencies: readonly Debit['currency'][]) {
  const senders = new Map(currencies.map((currency) => [currency, sender()]));
  const paid = new Set<string>();

  async function debit({ card, accounts }: CardOrder, { currency, amount }: Debit) {
    const account = accounts.find((each) => each.currency === currency);
    const send = senders.get(currency);
    if (!account || !send) throw new ServiceError(undefined);
    await send({ card, account, amount });
    paid.add(currency);
  }

  return async function pay(order: CardOrder): Promise<Debit['currency'][]> {
    const failed: Debit['currency'][] = [];
    let isAnyLost = false;
    for (const each of order.debits) {
      if (paid.has(each.currency)) continue;
      try {
        await debit(order, each);
      } catch (error) {
        Analytics.track(each.currency === 'USD' ? ERROR_PAGO_TC_USD : ERROR_PAGO_TC_ARS);
        if (ServiceError.from(error).code === LOST_ANSWER) isAnyLost = true;
        else failed.push(each.currency);
      }
    }
    if (isAnyLost) throw new ServiceError(undefined, LOST_ANSWER);
    return failed;
  };
}
