import type { TransferReason } from '@/services/TransferService.types';

/** What a transfer is for unless the customer says otherwise. */
export const defaultReason = (reasons: readonly TransferReason[]): Partial<TransferReason> =>
  reasons.find(({ code }) => code === 'OTHERS') ?? {};
