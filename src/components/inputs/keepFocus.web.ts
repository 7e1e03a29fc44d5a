/**
 * Lets a field keep the focus while this element is pressed. Otherwise the browser first moves the focus, the parent
 * closes the list, and the press hits nothing.
 */
export const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };
