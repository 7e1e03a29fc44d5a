import type { LoanSimulation } from '@/services/LoanService.types';
import Formatter from '@/utils/Formatter';

/** Returns the date of a loan's first payment: that of the first installment, if the bank sends no other. */
export function firstPaymentOf({ firstPaymentDate, dues }: LoanSimulation): string {
  const date = firstPaymentDate || dues[0]?.dueDate;
  return date ? Formatter.date(date) : '';
}
