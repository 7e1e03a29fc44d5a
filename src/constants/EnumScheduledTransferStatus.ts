/** The states of a scheduled transfer: active, paused or ended. */
export const EnumScheduledTransferStatus = {
  ACTIVE: 'ACTIVE',
  PAUSED: 'PAUSED',
  FINISHED: 'FINISHED',
} as const;
export type EnumScheduledTransferStatus =
  (typeof EnumScheduledTransferStatus)[keyof typeof EnumScheduledTransferStatus];
