/** Where saving a new contact leads. */
export const NewBeneficiaryModes = {
  /** To the done screen. */
  ADD_BENEFICIARY: 1,
  /** To the amount of a transfer. */
  TRANSFER: 2,
  /** Nowhere. */
  ADD_BENEFICIARY_TRANSFER: 3,
} as const;
export type NewBeneficiaryModes = (typeof NewBeneficiaryModes)[keyof typeof NewBeneficiaryModes];
