import type { ModoPaymentResult } from './ModoService.types';

/** Whether a payment has ended without cost for the customer, even if the bank gives no reason. */
export const isPaymentVoid = ({ status }: Pick<ModoPaymentResult, 'status'>): boolean =>
  status === 'REJECTED' || status === 'ANNULED' || status === 'REFUNDED';
