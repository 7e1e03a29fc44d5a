import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import type { LoanSimulation } from '@/services/LoanService.types';

/** Reports to analytics that the customer takes a loan or a refinancing. */
export const trackLoan = ({ firstPaymentDate }: LoanSimulation, amount: number, dues: number): void =>
  Analytics.track({
    ...Events.ACCION_CREDITO_PERSONAL,
    param: { dues_date: firstPaymentDate, amount_loan: String(amount), amount_months: String(dues) },
  });
