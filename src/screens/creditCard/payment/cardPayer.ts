import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardPayment, CreditCardModel, PaymentReceiptEntry } from '@/services/CreditCardsService.types';
import { CALLED_OFF, carefulSender, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { noteSent, noteShown, type SentOrder } from '@/services/orderMarks';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { orderKey } from '@/services/sentOrders';
import { accountIn } from '@/store/accountIn';
import { latestDay } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';

import type { Debit } from './debitsOf';

export type CardOrder = {
  card: CreditCardModel;
  debits: readonly Debit[];
  accounts: readonly SavingAccount[];
};

const { ERROR_PAGO_TC_ARS, ERROR_PAGO_TC_USD } = Events.TARJETA_DE_CREDITO;

/** Loads the latest payments. The bank lists them by month, and a payment made at midnight may be in the next one. */
async function lastPayments() {
  const month = calendarDay(latestDay()).startOf('month');
  const months = [month.subtract(1, 'month'), month].map((first) => first.format('YYYY-MM-DD'));
  return (await Promise.all(months.map(CreditCardsService.getReceiptOfPayments))).flat();
}

/** The kind of order, for `carefulSender`. */
export const CARD_PAYMENT = 'card payment';

const sender = (consent: object, prepare: () => Promise<unknown>) =>
  carefulSender<CardPayment, PaymentReceiptEntry>({
    consent,
    prepare,
    kind: CARD_PAYMENT,
    send: CreditCardsService.pay,
    list: lastPayments,
    idOf: ({ cobNumber }) => String(cobNumber),
    isSame: (known, { amount }) => known.amount === amount,
  });

type Currency = Debit['currency'];
type Fate = 'paid' | 'refused';

/** Thrown instead of a `LOST_ANSWER` when the customer pays in two currencies, to report the result of each payment. */
export class HalfLost extends Error {
  constructor(
    /** What became of the dollars, which are paid first. If their own answer got lost, the pesos weren't paid. */
    readonly dollars: Fate | 'lost' = 'lost',
  ) {
    super();
  }
}

/**
 * Makes the debits of one confirmation, one after the other, and returns the currencies that weren't paid. Each debit is
 * a payment of its own: if one is refused, the other can still be paid. After a lost answer, the next debit has to wait:
 * the bank's list may name no currency, and equal amounts would be taken for each other. Calling `pay` again goes on
 * with the debit whose answer got lost.
 */
export function cardPayer() {
  const fates = new Map<Currency, Fate>();
  const consent = {};
  let send: ReturnType<typeof sender> | undefined;
  /**
   * Stands for the whole order once a debit is made, since customers hear of both only at the end. If the session ends
   * before, they are asked before they pay again.
   */
  let half: SentOrder | undefined;

  async function debit({ card, accounts }: CardOrder, { currency, amount }: Debit) {
    const account = accountIn(currency, accounts);
    if (!account) throw new ServiceError(undefined);
    send ??= sender(consent, async () => half && noteSent(half));
    await send({ card, account, amount });
  }

  async function payAll(order: CardOrder): Promise<Currency[]> {
    half = undefined;
    for (const each of order.debits) {
      const { currency } = each;
      if (fates.has(currency)) continue;
      try {
        await debit(order, each);
        fates.set(currency, 'paid');
      } catch (error) {
        const { code } = ServiceError.from(error);
        // If only the second debit is cancelled, the customer still has to see the result of the first.
        if (code === CALLED_OFF && !half) throw error;
        Analytics.track(currency === 'USD' ? ERROR_PAGO_TC_USD : ERROR_PAGO_TC_ARS);
        if (code === LOST_ANSWER) throw order.debits.length > 1 ? new HalfLost(fates.get('USD')) : error;
        fates.set(currency, 'refused');
      }
      send = undefined; // the next debit needs a new sender
      half ??= { key: orderKey(CARD_PAYMENT), at: 0, isSame: () => false };
    }
    const failed = [...fates.keys()].filter((currency) => fates.get(currency) === 'refused');
    for (const currency of failed) fates.delete(currency); // so that a retry sends them again
    return failed;
  }

  return (order: CardOrder): Promise<Currency[]> =>
    payAll(order).finally(() => half && noteShown(half, { isTaken: false }));
}
