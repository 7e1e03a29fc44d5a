import { expect, test } from './fixtures';

test('the app opens, asks the bank for its texts, and its address tells nothing', async ({ page, bank }) => {
  await page.goto('/');
  await expect(page.locator('#root')).toHaveText(/\S/);
  expect(new URL(page.url()).pathname).toBe('/');
  expect(new URL(page.url()).search).toBe('');
  await expect.poll(() => bank.requests('api/v1/tooltip')).toHaveLength(1);
});
