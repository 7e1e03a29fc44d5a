import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardPayment, CreditCardModel, PaymentReceiptEntry } from '@/services/CreditCardsService.types';
import { CALLED_OFF, carefulSender, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { accountIn } from '@/store/accountIn';
import { bankToday } from '@/utils/bankToday';

import type { Debit } from './debitsOf';

export type CardOrder = {
  card: CreditCardModel;
  debits: readonly Debit[];
  accounts: readonly SavingAccount[];
};

const { ERROR_PAGO_TC_ARS, ERROR_PAGO_TC_USD } = Events.TARJETA_DE_CREDITO;

/** Whoever pays at midnight is told what came of it in the next month. */
async function lastPayments() {
  const days = [bankToday().subtract(1, 'day'), bankToday()].map((day) => day.format('YYYY-MM-DD'));
  const months = new Map(days.map((day) => [day.slice(0, 7), day]));
  return (await Promise.all([...months.values()].map(CreditCardsService.getReceiptOfPayments))).flat();
}

const sender = () =>
  carefulSender<CardPayment, PaymentReceiptEntry>({
    kind: 'card payment',
    send: CreditCardsService.pay,
    list: lastPayments,
    nameOf: ({ cobNumber }) => String(cobNumber),
    isSame: (known, { amount }) => known.amount === amount,
  });

/**
 * Makes the debits of one confirmation, one after the other, and tells which currencies didn't go through. Each is a
 * payment of its own: one that is refused leaves the other done. As long as nobody knows what became of one, the next
 * has to wait: the bank's list may name no currency, and equal amounts would be taken for each other. Whoever confirms
 * again goes on from there.
 */
export function cardPayer() {
  const paid = new Set<Debit['currency']>();
  const refused = new Set<Debit['currency']>();
  let send: ReturnType<typeof sender> | undefined;

  async function debit({ card, accounts }: CardOrder, { currency, amount }: Debit) {
    const account = accountIn(currency, accounts);
    if (!account) throw new ServiceError(undefined);
    send ??= sender(); // knows the debits before this one
    await send({ card, account, amount });
  }

  return async function pay(order: CardOrder): Promise<Debit['currency'][]> {
    for (const each of order.debits) {
      const { currency } = each;
      if (paid.has(currency) || refused.has(currency)) continue;
      try {
        await debit(order, each);
        paid.add(currency);
      } catch (error) {
        const { code } = ServiceError.from(error);
        if (code === CALLED_OFF) throw error;
        Analytics.track(currency === 'USD' ? ERROR_PAGO_TC_USD : ERROR_PAGO_TC_ARS);
        if (code === LOST_ANSWER) throw error;
        refused.add(currency);
      }
      send = undefined;
    }
    const failed = [...refused];
    refused.clear(); // the customer may try again
    return failed;
  };
}
