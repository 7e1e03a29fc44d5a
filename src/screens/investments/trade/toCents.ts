/** The other side of a conversion has more decimals than money. */
export const toCents = (amount: number): number => Math.round(amount * 100) / 100;
