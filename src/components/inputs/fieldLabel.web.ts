/** Makes the box around a label and its field an HTML label, so that a click on the text focuses the field. */
export const fieldLabel = { role: 'label' } as object;
