/** Returns the price in pesos of a dollar bought through bonds. It depends on the day alone. */
export function priceOn(day: string) {
  const days = Date.parse(day) / 86_400_000;
  return Math.round((1480 + 14 * Math.sin(days / 6) + 6 * Math.sin(days * 1.7)) * 100) / 100;
}
