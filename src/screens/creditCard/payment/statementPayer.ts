import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { CALLED_OFF } from '@/services/carefulSender';
import { loadCardDebts } from '@/services/creditCards/ownCreditCards';
import { ServiceError } from '@/services/http/ServiceError';
import { unlessPaid } from '@/services/unlessPaid';

import { CARD_PAYMENT, type CardOrder, cardPayer } from './cardPayer';

/** Returns what has been paid of the statement. Only good to compare: it adds up pesos and dollars. */
const paidOf = ({ detail }: CreditCardModel) => detail.totalPaid.value + detail.totalPaidUsd.value;

/** Makes a `cardPayer` that first asks customers who may have paid `card` on another device. */
export function statementPayer(card: CreditCardModel) {
  const pay = cardPayer();
  const isUnpaid = unlessPaid(CARD_PAYMENT, paidOf(card), async () => {
    const [now = card] = await loadCardDebts();
    return paidOf(now);
  });
  return async (order: CardOrder) => {
    if (!(await isUnpaid())) throw new ServiceError(undefined, CALLED_OFF);
    return pay(order);
  };
}
