/**
 * Free space after the last row of a page that scrolls under the phone's navigation bar. Android's three buttons take
 * up 48 of it, and the rest keeps the row apart from them.
 */
export const END_ROOM = 64;
