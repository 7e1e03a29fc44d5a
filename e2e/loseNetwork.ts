import type { Page } from '@playwright/test';

import { test } from './fixtures.ts';

/** Cuts the browser off. Skips the journey on a machine without a network, where browsers report no loss. */
export async function loseNetwork(page: Page) {
  const hasNetwork = await page.evaluate(() => navigator.onLine);
  test.skip(!hasNetwork, 'This machine has no network to lose.');
  await page.context().setOffline(true);
}
