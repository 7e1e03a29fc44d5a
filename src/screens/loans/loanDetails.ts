import { getText } from '@/i18n/getText';
import type { ConfirmDetail } from '@/navigation/confirm/ConfirmScreen.types';
import type { LoanSimulation } from '@/services/LoanService.types';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

import { firstPaymentOf } from './firstPaymentOf';

/** Returns the confirmation's rows about the cost of a loan or a refinancing. */
export const loanDetails = (simulation: LoanSimulation, dues: number): ConfirmDetail[] => [
  { title: getText('loans.duesPay'), value: writeKnown(simulation.dues[0]?.amount) },
  { title: getText('loans.duesTotal', { dues }), value: writeKnown(simulation.totalAmountToPay) },
  { title: getText('tna'), value: `${writeKnown(simulation.tna, '')} %` },
  { title: getText('cft'), value: `${writeKnown(simulation.cft, '')} %` },
  { title: getText('loans.stampTax'), value: writeKnown(simulation.stampTaxAmount) },
  { title: getText('loans.requestDate'), value: Formatter.date(bankToday()) },
  { title: getText('loans.firstPayDate'), value: firstPaymentOf(simulation) },
  { title: getText('loans.paymentType'), value: getText('loans.paymentTypeInfo') },
  { title: getText('loans.entity'), value: getText('loans.companyName') },
];
