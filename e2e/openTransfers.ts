import type { Page } from '@playwright/test';

import { logIn } from './logIn.ts';

/** From nowhere to the transfers, whose first notice was read long ago. */
export async function openTransfers(page: Page, username?: string) {
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
  await page.goto('/');
  await logIn(page, username);
  await page.getByRole('tab', { name: 'Transferir' }).click();
}
