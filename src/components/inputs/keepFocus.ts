/** A phone's field keeps the focus while something else is pressed. */
export const keepFocus = {};
