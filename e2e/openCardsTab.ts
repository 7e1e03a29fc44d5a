import type { Page } from '@playwright/test';

import { expect } from './fixtures.ts';
import { fillLogin } from './logIn.ts';

/** Logs in on the way of a link to the home's third tab. */
export async function openCardsTab(page: Page, username: string) {
  await page.goto('/american-express');
  await fillLogin(page, username);
  await expect(page.getByTestId('CardsMainScreen')).toBeVisible({ timeout: 30_000 });
}
