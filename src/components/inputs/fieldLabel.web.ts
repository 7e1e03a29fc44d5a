/** Makes the box around a label and its field a real label: a click on the words goes to the field. */
export const fieldLabel = { role: 'label' } as object;
