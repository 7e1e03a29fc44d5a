import type { Locator, Page } from '@playwright/test';

import { inFront } from './inFront.ts';

const taught = new WeakSet<object>();

/**
 * A browser lets a journey type into what still lies under a sheet or a loader, where the text gets lost. From now on
 * `fill` waits, as customers do, until the field is in front.
 */
export function typeAsCustomers(page: Page): void {
  const everyLocator: Locator = Object.getPrototypeOf(page.locator('html'));
  if (taught.has(everyLocator)) return;
  taught.add(everyLocator);
  const { fill } = everyLocator;
  everyLocator.fill = async function (this: Locator, ...text) {
    await inFront(this).first().waitFor();
    return fill.apply(this, text);
  };
}

/** A button ignores what comes within half a second after a press, which no customer notices. */
export const untilRested = (page: Page) => page.waitForTimeout(500);
