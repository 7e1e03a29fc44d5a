import type { Locator, Page } from '@playwright/test';

import { inFront } from './inFront.ts';

const patient = new WeakSet<object>();

/**
 * A browser lets a journey type into what still lies under a sheet or a loader, where the text gets lost. From now on
 * `fill` waits, as customers do, until the field is in front.
 */
export function typeInFront(page: Page): void {
  const everyLocator: Locator = Object.getPrototypeOf(page.locator('html'));
  if (patient.has(everyLocator)) return;
  patient.add(everyLocator);
  const { fill } = everyLocator;
  everyLocator.fill = async function (this: Locator, ...text) {
    await inFront(this).first().waitFor();
    return fill.apply(this, text);
  };
}
