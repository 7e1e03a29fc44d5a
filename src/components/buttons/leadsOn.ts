/** A phone's keyboard only closes: its button stands right above. */
export const leadsOn = {};
