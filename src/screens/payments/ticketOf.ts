import type { PaymentHistoryItem } from '@/services/PaymentService.types';
import type { PaymentTicketRequest } from '@/services/TemplateService.types';

/** What the bank wants to know to write the receipt of a bill that was paid. */
export const ticketOf = ({ paymentService, ...payment }: PaymentHistoryItem): PaymentTicketRequest => ({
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
