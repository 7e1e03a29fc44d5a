/** The page that opens after a new contact was saved. */
export const NewBeneficiaryModes = {
  /** The done screen. */
  ADD_BENEFICIARY: 1,
  /** The screen for a transfer to the new contact. */
  TRANSFER: 2,
  /** No page opens. */
  ADD_BENEFICIARY_TRANSFER: 3,
} as const;
export type NewBeneficiaryModes = (typeof NewBeneficiaryModes)[keyof typeof NewBeneficiaryModes];
