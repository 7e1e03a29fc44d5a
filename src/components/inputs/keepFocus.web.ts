/**
 * Lets a field keep the focus while this element is pressed. Otherwise the field loses the focus before the press ends,
 * its list of suggestions closes, and the press hits nothing.
 */
export const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };
