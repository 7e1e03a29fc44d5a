/** Empty on phones: there, Enter only closes the keyboard, and the main button is right above it. */
export const leadsOn = {};
