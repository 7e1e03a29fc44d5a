import type { GestureResponderEvent } from 'react-native';

/** So soon after another, and so near it, a tap belongs to the same wish. */
const SOON_MS = 500;
const NEAR = 32;

let latest = { target: undefined as unknown, x: 0, y: 0, at: Number.NEGATIVE_INFINITY };

/** When the finger tapped, which a busy phone may learn much later. Browsers spell it in their own way. */
const timeOf = ({ timestamp, timeStamp }: { timestamp?: number; timeStamp?: number }) =>
  timestamp ?? timeStamp ?? performance.now();

/**
 * Whether the first tap of a double tap has brought something else under the finger, which nobody meant to press: twice
 * on "Continuar" would confirm a payment unread. Keyboards and screen readers press at no place, and always mean it.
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
