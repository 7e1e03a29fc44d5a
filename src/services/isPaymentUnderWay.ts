import type { ModoPaymentResult } from './ModoService.types';

/** Whether the wallet has taken a payment and the bank is still at work on it. */
export const isPaymentUnderWay = ({ status }: Pick<ModoPaymentResult, 'status'>): boolean =>
  status === 'PENDING' || status === 'IN_PROCESS';
