import { gzipSync } from 'node:zlib';

import { expect, test } from './fixtures';

test('the app starts, loads its help texts, and adds nothing to the address', async ({ page, bank }) => {
  await page.goto('/');
  await expect(page.locator('#root')).toHaveText(/\S/);
  expect(new URL(page.url()).pathname).toBe('/');
  expect(new URL(page.url()).search).toBe('');
  await expect.poll(() => bank.requests('api/v1/tooltip')).toHaveLength(1);
});

test('the code that loads before the login stays small, without features or components that it doesn’t show', async ({
  bank,
}) => {
  const page = await (await fetch(bank.url)).text();
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address = '']) => address);
  const contents = await Promise.all(
    scripts.map(async (address) => (await fetch(bank.url + address)).arrayBuffer()),
  );
  const size = contents.reduce((sum, content) => sum + gzipSync(content).length, 0);
  expect(scripts.length).toBeGreaterThan(0);
  // A single import from '@/components' in a screen that is shown at the start would double the size.
  expect(size).toBeLessThan(270_000);
});

test('the first calls of a new browser share the page’s XSRF cookie, since one with another would be refused', async ({
  page,
}) => {
  const answers = [/flows-status/, /version/].map((path) => page.waitForResponse(path));
  await page.goto('/');
  for (const answer of answers) expect(await (await answer).headerValue('set-cookie')).toBeNull();
});
