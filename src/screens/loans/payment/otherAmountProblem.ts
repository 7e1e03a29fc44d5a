import { getText } from '@/i18n/getText';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

type Limits = { amountToCancel: number; balance: number };

/** Returns why an amount can't be paid in advance, or `undefined` if it can. */
export function otherAmountProblem(amount: number, { amountToCancel, balance }: Limits): string | undefined {
  if (exceeds(amount, amountToCancel))
    return getText('loans.maxAdvancePayError', { maxAmount: Formatter.currency(amountToCancel) });
  return exceeds(amount, balance) ? getText('loans.insufficientAmountError') : undefined;
}
