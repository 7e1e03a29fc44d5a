import type { Moment } from './Looping.types';

const MOMENTS = 48;
/** The share of each round in which the light runs. Then it rests. */
const RUN = 0.72;

// The middle line of the L, in the units of the logo (256 × 256): down the stem, round the bend, out along the foot.
const BEND = { x: 146.2, y: 118.8, radius: 77.4 };
const STEM = BEND.y - 56;
const CURVE = (BEND.radius * Math.PI) / 2;
const FOOT = 194 - BEND.x;
const WAY = STEM + CURVE + FOOT;

const gently = (part: number) => (1 - Math.cos(Math.PI * part)) / 2;

function onTheL(distance: number) {
  if (distance < STEM) return { x: BEND.x - BEND.radius, y: BEND.y - STEM + distance };
  if (distance > STEM + CURVE) return { x: BEND.x + distance - STEM - CURVE, y: BEND.y + BEND.radius };
  const angle = Math.PI - (distance - STEM) / BEND.radius;
  return { x: BEND.x + BEND.radius * Math.cos(angle), y: BEND.y + BEND.radius * Math.sin(angle) };
}

const round = <Result>(at: (time: number) => Result) =>
  Array.from({ length: MOMENTS + 1 }, (_, index) => at(index / MOMENTS));

/** Returns the keyframes of a light that runs along the L of the logo. */
export const runningLight = (size: number): Moment[] =>
  round((time) => {
    const part = Math.min(time / RUN, 1);
    const { x, y } = onTheL(gently(part) * WAY);
    return {
      x: (x * size) / 256,
      y: (y * size) / 256,
      scale: 1,
      opacity: Math.min(1, 6 * part, 6 * (1 - part)),
    };
  });

/** The keyframes of the logo's dot, which glows when the light passes. */
export const glowingPoint: Moment[] = round((time) => {
  const near = Math.max(0, 1 - Math.abs(time - RUN / 2 - 0.08) / 0.34);
  return { x: 0, y: 0, scale: 1 + 0.16 * gently(near), opacity: 1 };
});

/** The keyframes of the logo's dot for people who prefer less movement. */
export const breathingPoint: Moment[] = round((time) => ({
  x: 0,
  y: 0,
  scale: 1,
  opacity: 0.6 + 0.4 * Math.cos(2 * Math.PI * time) ** 2,
}));
