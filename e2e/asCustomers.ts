import type { Locator, Page } from '@playwright/test';

import { inFront } from './inFront.ts';

const taught = new WeakSet<object>();

type Pressable = Element & { pressedAt?: number };

/**
 * What rises, glides or fades with the element has arrived. A button has also rested from the last press: it ignores
 * others for half a second, which a customer's finger hardly ever notices and a journey often.
 */
const atRest = (locator: Locator) =>
  locator.evaluate(async (element) => {
    const button: Pressable = element.closest('[role=button]') ?? element;
    const rest = (button.pressedAt ?? Number.NEGATIVE_INFINITY) + 600 - performance.now();
    if (rest > 0) await new Promise((rested) => setTimeout(rested, rest));
    const press = () => Object.assign(button, { pressedAt: performance.now() });
    button.addEventListener('click', press, { once: true, capture: true });

    const movesIt = ({ effect }: Animation) =>
      effect instanceof KeyframeEffect &&
      effect.target?.contains(element) &&
      effect.getTiming().iterations !== Number.POSITIVE_INFINITY;
    const moves = document.getAnimations().filter(movesIt);
    await Promise.allSettled(moves.map(({ finished }) => finished));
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
