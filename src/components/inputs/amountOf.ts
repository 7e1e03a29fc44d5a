/** The amount that a typed text stands for. Nothing yet, or the separator alone, is 0. */
export const amountOf = (text: string): number => Number(text) || 0;
