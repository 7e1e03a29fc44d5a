import { gzipSync } from 'node:zlib';

import { expect, test } from './fixtures';

test('the app opens, asks the bank for its texts, and its address tells nothing', async ({ page, bank }) => {
  await page.goto('/');
  await expect(page.locator('#root')).toHaveText(/\S/);
  expect(new URL(page.url()).pathname).toBe('/');
  expect(new URL(page.url()).search).toBe('');
  await expect.poll(() => bank.requests('api/v1/tooltip')).toHaveLength(1);
});

test('what loads before the login stays small: no feature, and of the kit only what the login draws', async ({
  bank,
}) => {
  const page = await (await fetch(bank.url)).text();
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address = '']) => address);
  const contents = await Promise.all(
    scripts.map(async (address) => (await fetch(bank.url + address)).arrayBuffer()),
  );
  const size = contents.reduce((sum, content) => sum + gzipSync(content).length, 0);
  expect(scripts.length).toBeGreaterThan(0);
  // Twice as much comes of one import from '@/components' in a screen that is drawn at the start.
  expect(size).toBeLessThan(270_000);
});
