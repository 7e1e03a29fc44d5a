import type { Loan } from '@/services/LoanService.types';

/** Whether a loan is paid off. It counts as not paid off when the amounts are missing. */
export const isPaidOff = ({ payedAmount, totalAmount }: Pick<Loan, 'payedAmount' | 'totalAmount'>) =>
  payedAmount !== undefined && payedAmount === totalAmount;
