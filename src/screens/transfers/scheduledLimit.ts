import type { ScheduledTransferRecord } from '@/services/ScheduledTransferService.types';

/** How many transfers can be scheduled at a time. */
export const SCHEDULED_LIMIT = 3;

/** Counts the scheduled transfers that are still to be made: the bank may also list finished ones. */
export const countScheduled = (all: readonly ScheduledTransferRecord[] = []): number =>
  all.filter(({ programmableEstate }) => programmableEstate !== 'FINISHED').length;
