import type { TransferRecord } from '@/services/TransferService.types';

/** A scheduled transfer came due without funds: the customer can still carry it out. */
export const isPending = ({ status }: Pick<TransferRecord, 'status'>): boolean => status === 'FAILED';
