import type { Locator, Page } from '@playwright/test';

/** Swipes over an element: by `x` points to the right and `y` down, or to the left and up if they are negative. */
export async function swipe(page: Page, over: Locator, { x = 0, y = 0 }: { x?: number; y?: number }) {
  const box = (await over.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        part === undefined
          ? []
          : [{ x: box.x + box.width / 2 + part * x, y: box.y + box.height / 2 + part * y }],
    });
  await touch('touchStart', 0);
  for (const part of [0.2, 0.5, 0.8, 1]) await touch('touchMove', part);
  await touch('touchEnd');
}
