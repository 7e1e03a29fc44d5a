import type { Locator, Page } from '@playwright/test';

import { inFront } from './inFront.ts';

const taught = new WeakSet<object>();

/** What rises, glides or fades with the element has arrived. */
const atRest = (locator: Locator) =>
  locator.evaluate((element) => {
    const movesIt = ({ effect }: Animation) =>
      effect instanceof KeyframeEffect &&
      effect.target?.contains(element) &&
      effect.getTiming().iterations !== Number.POSITIVE_INFINITY;
    const moves = document.getAnimations().filter(movesIt);
    return Promise.allSettled(moves.map(({ finished }) => finished)).then(() => undefined);
  });

/**
 * A browser lets a journey type into what still lies under a sheet or a loader, where the text gets lost, and press
 * what has moved away until the finger is lifted. From now on `fill` waits, as customers do, until the field is in
 * front, and `click` until its button stands still.
 */
export function typeAsCustomers(page: Page): void {
  const everyLocator: Locator = Object.getPrototypeOf(page.locator('html'));
  if (taught.has(everyLocator)) return;
  taught.add(everyLocator);
  const { fill, click } = everyLocator;
  everyLocator.fill = async function (this: Locator, ...text) {
    await inFront(this).first().waitFor();
    return fill.apply(this, text);
  };
  everyLocator.click = async function (this: Locator, ...how) {
    await atRest(this.first());
    return click.apply(this, how);
  };
}

/** A button ignores what comes within half a second after a press, which no customer notices. */
export const untilRested = (page: Page) => page.waitForTimeout(500);
