import type { TransferReason } from '@/services/TransferService.types';

/** Returns the reason of a transfer for which the customer doesn't choose one. */
export const defaultReason = (reasons: readonly TransferReason[]): Partial<TransferReason> =>
  reasons.find(({ code }) => code === 'OTHERS') ?? {};
