import type { Page } from '@playwright/test';

import { expect } from './fixtures.ts';
import { fillLogin } from './logIn.ts';

/** Follows a link to the home's tab of cards, and logs in on the way. */
export async function openCardsTab(page: Page, username: string) {
  await page.goto('/american-express');
  await fillLogin(page, username);
  await expect(page.getByTestId('CardsMainScreen')).toBeVisible({ timeout: 30_000 });
}
