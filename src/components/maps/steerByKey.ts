import type { MapMover } from './createMapMover';

/** Points that a map moves by with each press of an arrow. */
const STEP = 120;

const steps: Readonly<Record<string, [right: number, down: number]>> = {
  ArrowLeft: [-STEP, 0],
  ArrowRight: [STEP, 0],
  ArrowUp: [0, -STEP],
  ArrowDown: [0, STEP],
};

/** Arrows move the map, plus and minus zoom. */
export function steerByKey(mover: MapMover, key: string): void {
  const step = steps[key];
  if (step) mover.travelBy(...step);
  else if (key === '+' || key === '=') mover.zoomBy(1);
  else if (key === '-') mover.zoomBy(-1);
}
