import type { MapMover } from './createMapMover';

/** Points by which each press of an arrow key moves the map. */
const STEP = 120;

const steps: Readonly<Record<string, [right: number, down: number]>> = {
  ArrowLeft: [-STEP, 0],
  ArrowRight: [STEP, 0],
  ArrowUp: [0, -STEP],
  ArrowDown: [0, STEP],
};

/** Moves the map with the arrow keys, and zooms it with plus and minus. */
export function steerByKey(mover: MapMover, key: string): void {
  const step = steps[key];
  if (step) mover.travelBy(...step);
  else if (key === '+' || key === '=') mover.zoomBy(1);
  else if (key === '-') mover.zoomBy(-1);
}
