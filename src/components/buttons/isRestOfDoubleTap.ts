import type { GestureResponderEvent } from 'react-native';

/** Two taps this close in time, and within `NEAR` points of each other, are one double tap. */
const SOON_MS = 500;
const NEAR = 32;

let latest = { target: undefined as unknown, x: 0, y: 0, at: Number.NEGATIVE_INFINITY };

/** Returns when the finger tapped, because a busy phone may handle the event much later. Browsers write `timeStamp`. */
const timeOf = ({ timestamp, timeStamp }: { timestamp?: number; timeStamp?: number }) =>
  timestamp ?? timeStamp ?? performance.now();

/**
 * Whether a tap is the second of a double tap, but hits an element that the first one brought under the finger: it
 * could confirm a payment unread. Keyboards and screen readers send no position: their presses always count.
 */
export function isRestOfDoubleTap({ currentTarget, nativeEvent }: Partial<GestureResponderEvent>): boolean {
  if (!nativeEvent?.pageX && !nativeEvent?.pageY) return false;
  const { pageX: x, pageY: y } = nativeEvent;
  const at = timeOf(nativeEvent);
  const isSame = at - latest.at < SOON_MS && Math.hypot(x - latest.x, y - latest.y) < NEAR;
  const isRest = isSame && currentTarget !== latest.target;
  latest = { target: isRest ? latest.target : currentTarget, x, y, at };
  return isRest;
}
