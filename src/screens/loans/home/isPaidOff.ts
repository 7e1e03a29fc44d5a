import type { Loan } from '@/services/LoanService.types';

/** Without both amounts nobody can tell, and the loan counts as running. */
export const isPaidOff = ({ payedAmount, totalAmount }: Pick<Loan, 'payedAmount' | 'totalAmount'>) =>
  payedAmount !== undefined && payedAmount === totalAmount;
