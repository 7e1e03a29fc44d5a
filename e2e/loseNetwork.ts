import type { Page } from '@playwright/test';

import { test } from './fixtures.ts';

/** Cuts the browser off. Skips the journey on a machine without a network: there, the app knows that it needs none. */
export async function loseNetwork(page: Page) {
  const hasNetwork = await page.evaluate(() => navigator.onLine);
  test.skip(!hasNetwork, 'This machine has no network to lose.');
  await page.context().setOffline(true);
}
