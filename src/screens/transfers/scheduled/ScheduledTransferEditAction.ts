/** The changes of a scheduled transfer that the customer must confirm. */
export const ScheduledTransferEditAction = {
  NONE: 'NONE',
  PAUSE: 'PAUSE',
  REACTIVE: 'REACTIVE',
  CANCEL: 'CANCEL',
} as const;
export type ScheduledTransferEditAction =
  (typeof ScheduledTransferEditAction)[keyof typeof ScheduledTransferEditAction];
