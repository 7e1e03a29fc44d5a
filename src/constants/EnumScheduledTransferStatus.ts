/** Whether a scheduled transfer runs on its days, waits to be reactivated, or is over. */
export const EnumScheduledTransferStatus = {
  ACTIVE: 'ACTIVE',
  PAUSED: 'PAUSED',
  FINISHED: 'FINISHED',
} as const;
export type EnumScheduledTransferStatus =
  (typeof EnumScheduledTransferStatus)[keyof typeof EnumScheduledTransferStatus];
