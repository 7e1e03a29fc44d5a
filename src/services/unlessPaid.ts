import { getText } from '@/i18n/getText';

import { askToRepeat } from './askToRepeat';
import { lookOnce } from './lookFor';

/**
 * Returns a function that tells whether to pay a debt. Call it before the payment is sent. If the bank has received more
 * than `known`, the sum of the payments when the customer read the debt, another device may have paid: asks the customer.
 * Doesn't look again once it has returned `true`, since the next payment may be the one that this leads to.
 */
export function unlessPaid(known: number, askPaid: () => Promise<number>): () => Promise<boolean> {
  let isWanted = false;
  return async () => {
    if (isWanted) return true;
    const paid = await lookOnce(askPaid);
    isWanted = !(paid && paid > known) || (await askToRepeat(getText('lostAnswer.paidMeanwhile')));
    return isWanted;
  };
}
