import { getText } from '@/i18n/getText';

import { askToRepeat } from './askToRepeat';
import { lookOnce } from './lookFor';
import { LISTING_MS } from './orderMarks';
import { lastOrder } from './sentOrders';

/**
 * Returns a function that tells whether to pay a debt. Call it before the payment is sent. If the bank has received more
 * than `known`, the sum of the payments when the customer read the debt, another device may have paid: asks the customer.
 * Doesn't look again once it has returned `true`, since the next payment may be the one that this leads to.
 */
export function unlessPaid(
  kind: string,
  known: number,
  askPaid: () => Promise<number>,
): () => Promise<boolean> {
  let isWanted = false;
  return async () => {
    if (isWanted) return true;
    // Soon after a lost answer, that payment may be the customer's own. The `carefulSender` of this `kind` asks about it.
    const paid = (await lastOrder(kind, LISTING_MS)) ? undefined : await lookOnce(askPaid);
    isWanted = !(paid && paid > known) || (await askToRepeat(getText('lostAnswer.paidMeanwhile')));
    return isWanted;
  };
}
