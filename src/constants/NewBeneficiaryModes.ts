/** The page that opens after a new contact was saved. */
export const NewBeneficiaryModes = {
  /** The done screen. */
  ADD_BENEFICIARY: 1,
  /** The amount of a transfer to the new contact. */
  TRANSFER: 2,
  /** None. */
  ADD_BENEFICIARY_TRANSFER: 3,
} as const;
export type NewBeneficiaryModes = (typeof NewBeneficiaryModes)[keyof typeof NewBeneficiaryModes];
