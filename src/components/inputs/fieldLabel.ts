/** A phone ties a field to its label by the label's identifier alone. */
export const fieldLabel = {};
