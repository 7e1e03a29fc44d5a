/** Returns the longest of 1, 2, 5, 10, 20 … metres that isn't longer than this. */
export function roundDistance(metres: number): number {
  const power = 10 ** Math.floor(Math.log10(metres));
  return power * ([5, 2].find((digit) => digit * power <= metres) ?? 1);
}
