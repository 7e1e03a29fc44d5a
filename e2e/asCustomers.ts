import type { Locator, Page } from '@playwright/test';

import { inFront } from './inFront.ts';

const taught = new WeakSet<object>();

type Tap = { button: Element; x: number; y: number; at: number };

/**
 * What rises, glides or fades with the element has arrived. Also half a second has passed since the last tap, if that
 * was on the same button or the same spot: the app takes a sooner one for the rest of a double tap, as which customers
 * mean it. They read a new page before they press what has come under their finger.
 */
const atRest = (locator: Locator) =>
  locator.evaluate(async (element) => {
    const movesIt = ({ effect }: Animation) =>
      effect instanceof KeyframeEffect &&
      effect.target?.contains(element) &&
      effect.getTiming().iterations !== Number.POSITIVE_INFINITY;
    const moves = document.getAnimations().filter(movesIt);
    await Promise.allSettled(moves.map(({ finished }) => finished));

    const page: Document & { lastTap?: Tap } = document;
    const button = element.closest('[role=button]') ?? element;
    const { left, width, top, height } = element.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    const isScrolledAway = y < 0 || y > window.innerHeight || x < 0 || x > window.innerWidth;
    const { lastTap: last } = page;
    if (last && (last.button === button || isScrolledAway || Math.hypot(x - last.x, y - last.y) < 40)) {
      const rest = last.at + 600 - performance.now();
      if (rest > 0) await new Promise((rested) => setTimeout(rested, rest));
    }
    const note = ({ clientX, clientY }: MouseEvent) => {
      page.lastTap = { button, x: clientX, y: clientY, at: performance.now() };
    };
    page.addEventListener('click', note, { once: true, capture: true });
  });

/**
 * A browser lets a journey type into what still lies under a sheet or a loader, where the text gets lost, and press
 * what has moved away until the finger is lifted. From now on `fill` waits, as customers do, until the field is in
 * front, and `click` and `dblclick` until the button is at rest.
 */
export function actAsCustomers(page: Page): void {
  const everyLocator: Locator = Object.getPrototypeOf(page.locator('html'));
  if (taught.has(everyLocator)) return;
  taught.add(everyLocator);
  const { fill, click, dblclick } = everyLocator;
  everyLocator.fill = async function (this: Locator, ...text) {
    await inFront(this).first().waitFor();
    return fill.apply(this, text);
  };
  everyLocator.click = async function (this: Locator, ...how) {
    await atRest(this.first());
    return click.apply(this, how);
  };
  everyLocator.dblclick = async function (this: Locator, ...how) {
    await atRest(this.first());
    return dblclick.apply(this, how);
  };
}
