/** What a customer is asked about before it happens to a scheduled transfer. */
export const ScheduledTransferEditAction = {
  NONE: 'NONE',
  PAUSE: 'PAUSE',
  REACTIVE: 'REACTIVE',
  CANCEL: 'CANCEL',
} as const;
export type ScheduledTransferEditAction =
  (typeof ScheduledTransferEditAction)[keyof typeof ScheduledTransferEditAction];
