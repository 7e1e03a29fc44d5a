/** Marks the button that Enter presses. */
export const leadsOn = { dataSet: { leadsOn: '' } };
