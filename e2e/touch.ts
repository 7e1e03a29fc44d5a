import type { Locator, Page } from '@playwright/test';

import { atRest } from './asCustomers.ts';

/** Touches an element for some milliseconds. Playwright's `tap` is shorter than any finger's. */
export async function touch(page: Page, element: Locator, duration: number) {
  await atRest(element);
  const box = (await element.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const touchPoints = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }];
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await page.waitForTimeout(duration);
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
