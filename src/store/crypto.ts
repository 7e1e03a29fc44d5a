/** Whether the customer may trade crypto-currencies; unknown until the bank has answered. */
export const EnumUserCryptoStatus = {
  ENABLED: 'ENABLED',
  DISABLED: 'DISABLED',
  BAD_RESPONSE: 'BAD_RESPONSE',
  WAIT_FOR_RESPONSE: 'WAIT_FOR_RESPONSE',
} as const;
export type EnumUserCryptoStatus = (typeof EnumUserCryptoStatus)[keyof typeof EnumUserCryptoStatus];

export type CryptoLimit = {
  period: string;
  allowedMinimum: string;
  availableAmount: string;
  hasAvailableTransaction: boolean;
};
export type CryptoLimits = { sale: CryptoLimit; purchase: CryptoLimit };
