import { expect, test } from './fixtures';

test('the app opens, and its address tells nothing', async ({ page, bank }) => {
  await page.goto('/');
  await expect(page.locator('#root')).toHaveText(/\S/);
  expect(new URL(page.url()).pathname).toBe('/');
  expect(new URL(page.url()).search).toBe('');
  expect(await bank.requests()).not.toEqual([]);
});
