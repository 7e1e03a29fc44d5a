/** How often a scheduled transfer is made, in the order in which lists offer it. */
export const EnumScheduledTransferType = {
  UNIQUE: 'UNIQUE',
  ONEWEEK: 'ONEWEEK',
  TWOWEEK: 'TWOWEEK',
  MONTH: 'MONTH',
} as const;
export type EnumScheduledTransferType =
  (typeof EnumScheduledTransferType)[keyof typeof EnumScheduledTransferType];
