/** Empty on phones, where a field keeps the focus while something else is pressed. */
export const keepFocus = {};
