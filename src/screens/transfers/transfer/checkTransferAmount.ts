import { exceeds } from '@/utils/exceeds';

type Terms = {
  amount: number;
  balance: number;
  /** What is left of the daily limit. */
  available: number;
  scheduled: boolean;
};

export type AmountIssue = 'overBalance' | 'overLimit' | 'fundsNeededLater';

/** Checks an amount against balance and limit. A scheduled transfer always passes: it is paid later. */
export function checkTransferAmount({ amount, balance, available, scheduled }: Terms) {
  const isOverBalance = exceeds(amount, balance);
  const isOverLimit = exceeds(amount, available);
  if (scheduled) return { issue: isOverBalance ? 'fundsNeededLater' : undefined, blocked: false } as const;
  const issue = (isOverBalance && 'overBalance') || (isOverLimit && 'overLimit') || undefined;
  return { issue, blocked: issue !== undefined } as const;
}
