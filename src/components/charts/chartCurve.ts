import { curveMonotoneX, line } from 'd3-shape';

export type Spot = { x: number; y: number };

/** Returns the SVG path of a smooth line through the points. Between two points, it never goes above or below both. */
export const chartCurve = (spots: Spot[]) =>
  line<Spot>(
    ({ x }) => x,
    ({ y }) => y,
  ).curve(curveMonotoneX)(spots) ?? '';
