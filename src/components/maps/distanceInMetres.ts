import type { Position } from '@/platform/location';

const RADIUS = 6_378_137;
const FLATTENING = 1 / 298.257_223_563;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Returns the distance between two places in whole metres, on the slightly flattened earth (Lambert's formula). */
export function distanceInMetres(one: Position, other: Position): number {
  const reduced = ({ latitude }: Position) => Math.atan((1 - FLATTENING) * Math.tan(toRadians(latitude)));
  const [from, to] = [reduced(one), reduced(other)];
  const middle = (from + to) / 2;
  const half = (to - from) / 2;
  const turn = toRadians(other.longitude - one.longitude) / 2;
  const chord = Math.sin(half) ** 2 + Math.cos(from) * Math.cos(to) * Math.sin(turn) ** 2;
  if (chord === 0) return 0;
  const angle = 2 * Math.asin(Math.min(1, Math.sqrt(chord)));
  const along = ((angle - Math.sin(angle)) * (Math.sin(middle) * Math.cos(half)) ** 2) / (1 - chord);
  const across = ((angle + Math.sin(angle)) * (Math.cos(middle) * Math.sin(half)) ** 2) / chord;
  return Math.round(RADIUS * (angle - (FLATTENING / 2) * (along + across)));
}
