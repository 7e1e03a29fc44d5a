/** Maximum factor by which the system's text size enlarges what is already easy to read. */
export const mostEnlarged = 1.3;
