import type { TransferReason } from '@/services/TransferService.types';

/** Returns the reason that a transfer has unless the customer chooses another one. */
export const defaultReason = (reasons: readonly TransferReason[]): Partial<TransferReason> =>
  reasons.find(({ code }) => code === 'OTHERS') ?? {};
