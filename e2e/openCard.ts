import type { Page } from '@playwright/test';

import { expect } from './fixtures.ts';
import { fillLogin } from './logIn.ts';

/** Follows a link to the credit card's main page, and logs in on the way. */
export async function openCard(page: Page, username: string) {
  await page.goto('/tc-home-summary');
  await fillLogin(page, username);
  await expect(page.getByTestId('CreditCardMainScreen')).toBeVisible({ timeout: 30_000 });
}
