import type { PaymentHistoryItem } from './PaymentService.types';

/** Returns what tells a paid bill from all others, also if the bank lists it without its number. */
export const paymentIdOf = ({
  transactionNumber,
  paymentDate,
  amount,
  paymentService: { clientId },
}: PaymentHistoryItem): string => String(transactionNumber || `${paymentDate} ${clientId} ${amount}`);
