import type { Page } from '@playwright/test';

/**
 * Cuts the browser off from the network, or connects it again. On a machine without a network, browsers report neither
 * to the app, so this does.
 */
export async function setOffline(page: Page, isOffline: boolean) {
  const isOnline = () => page.evaluate(() => navigator.onLine);
  const before = await isOnline();
  await page.context().setOffline(isOffline);
  if ((await isOnline()) === before)
    await page.evaluate((event) => window.dispatchEvent(new Event(event)), isOffline ? 'offline' : 'online');
}
