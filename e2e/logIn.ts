import type { Page } from '@playwright/test';

import { PASSWORD } from '../sandbox/customers.ts';
import { expect } from './fixtures.ts';

/** From a page at any address to the customer's home. */
export async function logIn(page: Page, username = 'cliente', password = PASSWORD) {
  await page.getByTestId('LoginScreen.inputUsername').fill(username);
  await page.getByTestId('LoginScreen.inputPassword').fill(password);
  await page.getByTestId('LoginScreen.buttonLogin').click();
  await expect(page.getByTestId('LoginScreen')).toBeHidden();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
}
