import type { Page } from '@playwright/test';

import { PASSWORD } from '../sandbox/customers.ts';
import { expect } from './fixtures.ts';

/** Fills in and sends the login, without waiting for the page after it. */
export async function fillLogin(page: Page, username = 'cliente', password = PASSWORD) {
  await page.getByTestId('LoginScreen.inputUsername').fill(username);
  await page.getByTestId('LoginScreen.inputPassword').fill(password);
  await page.getByTestId('LoginScreen.buttonLogin').click();
}

/** Logs in and waits for the home. The page may have any address. */
export async function logIn(page: Page, username?: string, password?: string) {
  await fillLogin(page, username, password);
  // The first login also has to load the home's code.
  await expect(page.getByTestId('LoginScreen')).toBeHidden({ timeout: 30_000 });
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
}
