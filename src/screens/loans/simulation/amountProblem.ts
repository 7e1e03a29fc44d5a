import { getText } from '@/i18n/getText';
import type { LoanBound } from '@/services/LoanService.types';
import Formatter from '@/utils/Formatter';

type Range = Pick<LoanBound, 'minAmount' | 'maxAmount'>;

/** Returns why a loan can't have this amount, or `undefined` if it can. */
export function amountProblem(amount: number, { minAmount, maxAmount }: Range): string | undefined {
  if (amount < minAmount) return getText('loans.minAmountError', { amount: Formatter.currency(minAmount) });
  if (amount > maxAmount) return getText('loans.maxAmountError', { amount: Formatter.currency(maxAmount) });
  return undefined;
}
