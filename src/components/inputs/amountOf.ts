/** Returns the amount of a typed text. An empty text, or the separator alone, is 0. */
export const amountOf = (text: string): number => Number(text) || 0;
