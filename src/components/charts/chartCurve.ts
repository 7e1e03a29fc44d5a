import { curveMonotoneX, line } from 'd3-shape';

export type Spot = { x: number; y: number };

/** The line through these spots. It never leaves the heights of the two that it runs between. */
export const chartCurve = (spots: Spot[]) =>
  line<Spot>(
    ({ x }) => x,
    ({ y }) => y,
  ).curve(curveMonotoneX)(spots) ?? '';
