import type { Page } from '@playwright/test';

import { PASSWORD } from '../sandbox/customers.ts';
import { expect } from './fixtures.ts';

/** Sends the login; where it leads is the journey's matter. */
export async function fillLogin(page: Page, username = 'cliente', password = PASSWORD) {
  await page.getByTestId('LoginScreen.inputUsername').fill(username);
  await page.getByTestId('LoginScreen.inputPassword').fill(password);
  await page.getByTestId('LoginScreen.buttonLogin').click();
}

/** From a page at any address to the customer's home. */
export async function logIn(page: Page, username?: string, password?: string) {
  await fillLogin(page, username, password);
  // The first login of a fresh bank also waits for the home's code.
  await expect(page.getByTestId('LoginScreen')).toBeHidden({ timeout: 30_000 });
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
}
