/** Marks the page's main button, which Enter presses. */
export const leadsOn = { dataSet: { leadsOn: '' } };
