import type { TransferRecord } from '@/services/TransferService.types';

/** Whether a scheduled transfer failed for lack of funds, so that the customer can still make it by hand. */
export const isPending = ({ status }: Pick<TransferRecord, 'status'>): boolean => status === 'FAILED';
