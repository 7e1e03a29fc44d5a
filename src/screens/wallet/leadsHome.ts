import type { ModoQrDetails } from '@/services/ModoService.types';

type Step = { retryPayment?: boolean | undefined; paymentDetails?: ModoQrDetails | undefined };

/** Whether back leads home from a step of a payment, because there is no earlier one to correct. */
export const leadsHome = ({ retryPayment = false, paymentDetails }: Step): boolean =>
  retryPayment || paymentDetails?.status === 'CLOSED';
