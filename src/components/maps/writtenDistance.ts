/** Formats a distance for the scale bar: "500 m" or "2 km". */
export const writtenDistance = (metres: number): string =>
  metres < 1000 ? `${metres} m` : `${metres / 1000} km`;
