import type { SliderTrackProps } from './SliderTrack.types';

type Steps = Pick<SliderTrackProps, 'min' | 'max' | 'step'>;

/** Returns the slider's value for a wanted one. Both ends can be chosen, even if no step leads to them. */
export function nearestValue(wanted: number, { min, max, step }: Steps): number {
  const inside = Math.min(Math.max(wanted, min), max);
  if (!step || inside === min || inside === max) return inside;
  const stepped = min + Math.round((inside - min) / step) * step;
  return Math.min(Number(stepped.toPrecision(12)), max); // 3 * 0.1 is 0.30000000000000004
}

/** Returns how far a key press or a screen reader moves the slider: a twentieth of its range, but at least one step. */
export const strideOf = ({ min, max, step = 0 }: Steps) => Math.max((max - min) / 20, step);
