/** What the customer wants to do with a contact's account. */
export const EnumTransferType = {
  NONE: 'NONE',
  TRANSFER: 'TRANSFER',
  SCHEDULED_TRANSFER: 'SCHEDULED_TRANSFER',
} as const;
export type EnumTransferType = (typeof EnumTransferType)[keyof typeof EnumTransferType];
