import type { Page } from '@playwright/test';

import { expect } from './fixtures.ts';
import { fillLogin } from './logIn.ts';

/** Logs in on the way of a link to the card's home. */
export async function openCard(page: Page, username: string) {
  await page.goto('/tc-home-summary');
  await fillLogin(page, username);
  await expect(page.getByTestId('CreditCardMainScreen')).toBeVisible({ timeout: 30_000 });
}
