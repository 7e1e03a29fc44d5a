import { getText } from '@/i18n/getText';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

type Limits = { amountToCancel: number; balance: number };

/** Why so much can't be paid ahead; nothing when it can. */
export function otherAmountProblem(amount: number, { amountToCancel, balance }: Limits): string | undefined {
  if (exceeds(amount, amountToCancel))
    return getText('loans.maxAdvancePayError', { maxAmount: Formatter.currency(amountToCancel) });
  return exceeds(amount, balance) ? getText('loans.insufficientAmountError') : undefined;
}
