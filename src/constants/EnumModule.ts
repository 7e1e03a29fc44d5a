/** The account and product modules of the core banking system. */
export const EnumModule = {
  CC: 'CC',
  CA: 'CA',
  VA: 'VA',
  FIXED_TERM: 'FIXED_TERM',
  PREPAID_CARD: 'PREPAID_CARD',
  MOBILE_LOANS: 'MOBILE_LOANS',
  AMEX: 'AMEX',
} as const;
export type EnumModule = (typeof EnumModule)[keyof typeof EnumModule];
