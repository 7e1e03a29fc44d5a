/**
 * Lets the field keep the focus while this is pressed. Otherwise the browser takes it away first, the owner closes the
 * list, and the press meets nothing.
 */
export const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };
