import type { Page } from '@playwright/test';

import { logIn } from './logIn.ts';

/** Logs in and opens the transfers, without the notice that new customers see there. */
export async function openTransfers(page: Page, username?: string) {
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
  await page.goto('/');
  await logIn(page, username);
  await page.getByRole('tab', { name: 'Transferir' }).click();
}
