/** The line that belongs to a letter size: 12 stands on 16, 14 on 20, from 16 on the size and 8. */
export const lineHeightOf = (size: number) => size + Math.min(Math.max(size - 8, 3), 8);
