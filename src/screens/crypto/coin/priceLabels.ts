/** Returns five prices for the chart's scale, from the highest to the lowest. Empty if the coin has no price. */
export function priceLabels(prices: readonly number[]): number[] {
  const max = Math.max(...prices);
  const min = Math.min(...prices);
  if (max === 0) return [];
  if (max === min) return [max];
  return [0, 1, 2, 3, 4].map((step) => max - ((max - min) * step) / 4);
}
