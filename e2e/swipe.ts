import type { Locator, Page } from '@playwright/test';

/** Swipes over an element by `distance` points: to the right, or to the left if negative. */
export async function swipe(page: Page, over: Locator, distance: number) {
  const { x = 0, y = 0, width = 0, height = 0 } = (await over.boundingBox()) ?? {};
  const [start, middle] = [x + width / 2, y + height / 2];
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: moved === undefined ? [] : [{ x: start + moved, y: middle }],
    });
  await touch('touchStart', 0);
  for (const part of [0.2, 0.5, 0.8, 1]) await touch('touchMove', part * distance);
  await touch('touchEnd');
}
