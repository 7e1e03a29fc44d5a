import type { LoanDue } from '@/services/LoanService.types';
import { bankToday } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';

/** Returns an installment's state. The rest of one that is partly paid will still be debited, or is overdue. */
export function dueState({ status, dueDate }: LoanDue): 'pending' | 'paid' | 'unpaid' {
  if (status === 'PARTIAL') return calendarDay(dueDate).isBefore(bankToday()) ? 'unpaid' : 'pending';
  if (status === 'PENDING') return 'pending';
  return status === 'PAID' ? 'paid' : 'unpaid';
}
