import { test as base, expect } from '@playwright/test';

import { buildGallery } from '../scripts/buildGallery.ts';

/** The kit's page, built once. */
const test = base.extend<object, { gallery: string }>({
  gallery: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads what a fixture needs from this pattern
    async ({}, use) => {
      const { url, stop } = await buildGallery();
      await use(url);
      stop();
    },
    { scope: 'worker', timeout: 120_000 },
  ],
});

test.describe.configure({ mode: 'serial' });

for (const { width, letters } of [
  { width: 390, letters: 1 },
  { width: 320, letters: 2 },
]) {
  test(`the whole kit is drawn ${width} wide with letters ${letters} times as big`, async ({
    page,
    gallery,
  }, info) => {
    test.setTimeout(180_000);
    const problems: string[] = [];
    page.on('pageerror', (error) => problems.push(`${page.url()}: ${error}`));
    await page.setViewportSize({ width, height: 844 });

    await page.goto(gallery);
    await expect(page.getByRole('link').first()).toBeVisible();
    const links = await page.getByRole('link').allTextContents();
    expect(links.length).toBeGreaterThan(20);
    for (const section of links) {
      await page.goto(`${gallery}/?section=${section}&letters=${letters}`);
      await expect(page.locator('#root')).toHaveText(/\S/);
      await page.screenshot({ path: info.outputPath(`${section}.png`) });
      const drawn = await page.evaluate(() => document.documentElement.scrollWidth);
      expect(drawn, `${section} fits the screen`).toBeLessThanOrEqual(width);
    }
    expect(problems).toEqual([]);
  });
}
