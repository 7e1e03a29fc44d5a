import { getText } from '@/i18n/getText';
import type { ConfirmDetail } from '@/navigation/confirm/ConfirmScreen.types';
import type { LoanSimulation } from '@/services/LoanService.types';
import Formatter from '@/utils/Formatter';

import { firstPaymentOf } from './firstPaymentOf';
import { writeRate } from './writeRate';

/** Returns the confirmation's rows about the cost of a loan or a refinancing. */
export const loanDetails = (simulation: LoanSimulation, dues: number): ConfirmDetail[] => [
  { title: getText('loans.duesPay'), value: Formatter.currency(simulation.dues[0]?.amount) },
  { title: getText('loans.duesTotal', { dues }), value: Formatter.currency(simulation.totalAmountToPay) },
  { title: getText('tna'), value: `${writeRate(simulation.tna)} %` },
  { title: getText('cft'), value: `${writeRate(simulation.cft)} %` },
  { title: getText('loans.stampTax'), value: Formatter.currency(simulation.stampTaxAmount) },
  { title: getText('loans.requestDate'), value: Formatter.dateNow() },
  { title: getText('loans.firstPayDate'), value: firstPaymentOf(simulation) },
  { title: getText('loans.paymentType'), value: getText('loans.paymentTypeInfo') },
  { title: getText('loans.entity'), value: getText('loans.companyName') },
];
