import type { Clock } from '../frame/Clock.ts';
import { priceOn } from '../frame/dollarPrice.ts';

export type MepTermType = 'SPOT' | 'TWENTY_FOUR_HOURS';

/** How long a price lasts, in milliseconds. */
const STEP_MS = 2 * 60_000;
/** The number of latest prices at which the bank accepts an order. */
const STEPS_ACCEPTED = 3;

export const round = (amount: number) => Math.round(amount * 100) / 100;

/** Returns the price as it was `stepsAgo` changes ago. It stays close to the day's price. */
function base(clock: Clock, stepsAgo: number) {
  const step = Math.floor(clock.now().getTime() / STEP_MS) - stepsAgo;
  return priceOn(clock.today()) + (step % 7) * 0.85 - 2.5;
}

export const purchasePrice = (clock: Clock, term: MepTermType, stepsAgo = 0) =>
  round(base(clock, stepsAgo) * (term === 'SPOT' ? 1 : 0.997));

export const salePrice = (clock: Clock, stepsAgo = 0) => round(base(clock, stepsAgo) * 0.988);

/** Whether the bank offered this price in the last minutes. */
export const wasOffered = (rate: unknown, priceAt: (stepsAgo: number) => number) =>
  Array.from({ length: STEPS_ACCEPTED }, (_, stepsAgo) => priceAt(stepsAgo)).includes(Number(rate));
