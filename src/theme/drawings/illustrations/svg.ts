import type { Illustration } from '../Illustration';

/** Wraps shapes into an SVG document. `fit` is its `preserveAspectRatio`, for backgrounds that fill any box. */
export const svg = (width: number, height: number, shapes: string, fit = ''): Illustration => ({
  width,
  height,
  source: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"${fit && ` preserveAspectRatio="${fit}"`} fill="none">${shapes}</svg>`,
});
