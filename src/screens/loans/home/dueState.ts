import type { LoanDue } from '@/services/LoanService.types';

/** One that was paid in part counts as paid. */
export function dueState({ status }: LoanDue): 'pending' | 'paid' | 'unpaid' {
  if (status === 'PENDING') return 'pending';
  return status === 'PAID' || status === 'PARTIAL' ? 'paid' : 'unpaid';
}
