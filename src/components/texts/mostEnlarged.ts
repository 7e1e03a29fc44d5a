/** The most that the system's letter size enlarges what is already easy to read. */
export const mostEnlarged = 1.3;
