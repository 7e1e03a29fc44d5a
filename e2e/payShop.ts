import type { Page } from '@playwright/test';

import { expect } from './fixtures.ts';
import { logIn } from './logIn.ts';

/** Logs in and opens the wallet's scanner. The camera sees a shop's code already. */
export async function scanShop(page: Page, customer?: string) {
  await page.goto('/');
  await logIn(page, customer);
  await page.getByRole('button', { name: 'Escanear QR' }).click();
}

/** Chooses the card to pay with, or the account. */
export async function payWith(page: Page, method: RegExp) {
  const card = page.getByRole('radio', { name: method });
  await card.press('Enter');
  await expect(card).toBeChecked();
}

export const goOn = (page: Page) => page.getByRole('button', { name: 'Continuar' }).click();

/** Enters a card's security code. The double tap must open the confirmation, but not press its button as well. */
export async function proveCard(page: Page, code: string) {
  await page.getByTestId('EnterSecurityCodeCardScreen.input').fill(code);
  await page.getByRole('button', { name: 'Continuar' }).dblclick();
}

export const confirm = (page: Page) => page.getByTestId('ConfirmPaymentScreen.buttonContinue').dblclick();
