import type { Page } from '@playwright/test';

import { expect } from './fixtures.ts';
import { logIn } from './logIn.ts';

/** From the login to a shop that is paid with the wallet. Its code is before the camera already. */
export async function scanShop(page: Page, customer?: string) {
  await page.goto('/');
  await logIn(page, customer);
  await page.getByRole('button', { name: 'Escanear QR' }).click();
}

/** Brings a card, or the account, to the middle. */
export async function payWith(page: Page, method: RegExp) {
  const card = page.getByRole('radio', { name: method });
  await card.press('Enter');
  await expect(card).toBeChecked();
}

export const goOn = (page: Page) => page.getByRole('button', { name: 'Continuar' }).click();

/** Types the code of a card, and looks at the payment for the last time: an impatient finger doesn't confirm it unread. */
export async function proveCard(page: Page, code: string) {
  await page.getByTestId('EnterSecurityCodeCardScreen.input').fill(code);
  await page.getByRole('button', { name: 'Continuar' }).dblclick();
}

export const confirm = (page: Page) => page.getByTestId('ConfirmPaymentScreen.buttonContinue').dblclick();
