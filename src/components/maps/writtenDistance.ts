/** "500 m" or "2 km", as a scale says it. */
export const writtenDistance = (metres: number): string =>
  metres < 1000 ? `${metres} m` : `${metres / 1000} km`;
