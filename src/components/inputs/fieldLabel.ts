/** Empty on phones, where `aria-labelledby` alone connects a field with its label. */
export const fieldLabel = {};
