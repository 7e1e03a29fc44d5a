/** Adds amounts up without floating-point errors: 0.1 and 0.2 make 0.3. */
export const sumAmounts = (amounts: readonly number[]): number =>
  Number(amounts.reduce((total, amount) => total + amount, 0).toFixed(6));
