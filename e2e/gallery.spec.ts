import { expect, test } from './fixtures.ts';

test.use({ app: 'dist-gallery' });

for (const { width, letters } of [
  { width: 390, letters: 1 },
  { width: 320, letters: 2 },
]) {
  test(`all components fit a screen ${width} wide with text ${letters} times as large`, async ({
    page,
  }, info) => {
    test.slow(); // some thirty pages
    await page.setViewportSize({ width, height: 844 });
    await page.goto('/');
    await expect(page.getByRole('link').first()).toBeVisible();
    const links = await page.getByRole('link').allTextContents();
    expect(links.length).toBeGreaterThan(20);
    for (const section of links) {
      await page.goto(`/?section=${section}&letters=${letters}`);
      await expect(page.locator('#root')).toHaveText(/\S/);
      await page.screenshot({ path: info.outputPath(`${section}.png`) });
      const drawn = await page.evaluate(() => document.documentElement.scrollWidth);
      expect(drawn, `${section} fits the screen`).toBeLessThanOrEqual(width);
    }
  });
}
