import type { Illustration } from '../Illustration';

/** Puts the shapes of an illustration on a canvas. `fit` is for grounds that fill a box of any shape. */
export const svg = (width: number, height: number, shapes: string, fit = ''): Illustration => ({
  width,
  height,
  source: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"${fit && ` preserveAspectRatio="${fit}"`} fill="none">${shapes}</svg>`,
});
