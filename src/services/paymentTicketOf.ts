import type { PaymentHistoryItem } from './PaymentService.types';
import type { PaymentTicketRequest } from './TemplateService.types';

/** What the bank wants to know to write the receipt of a bill that was paid. */
export const paymentTicketOf = ({
  paymentService,
  ...payment
}: PaymentHistoryItem): PaymentTicketRequest => ({
  amount: payment.amount,
  clientId: paymentService.clientId,
  controlNumber: payment.controlNumber,
  currency: payment.currency,
  module: payment.module,
  organizationCode: paymentService.organizationDescription,
  paymentDate: payment.paymentDate,
  providerAccountNumber: payment.providerAccountNumber,
  transactionNumber: payment.transactionNumber,
});
