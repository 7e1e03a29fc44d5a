/** Returns the line height of a font size: 16 for 12, 20 for 14, and from 16 on the size plus 8. */
export const lineHeightOf = (size: number) => size + Math.min(Math.max(size - 8, 3), 8);
