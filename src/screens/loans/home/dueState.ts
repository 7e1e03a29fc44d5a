import type { LoanDue } from '@/services/LoanService.types';

/** Returns an installment's state. One that is partly paid counts as paid. */
export function dueState({ status }: LoanDue): 'pending' | 'paid' | 'unpaid' {
  if (status === 'PENDING') return 'pending';
  return status === 'PAID' || status === 'PARTIAL' ? 'paid' : 'unpaid';
}
