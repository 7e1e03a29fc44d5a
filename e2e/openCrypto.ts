import type { Page } from '@playwright/test';

import { expect } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

/** Opens the crypto screen from its notification, since no button leads there. */
export async function followCryptoLink(page: Page) {
  await inFront(page.getByTestId('notificationsBell')).click();
  await page.getByText('Tu primera cripto, desde $1.000').click();
}

/** Opens the menu "Más", which asks the bank whether the customer may trade coins. Before a yes, links do nothing. */
export async function askForCrypto(page: Page) {
  const answer = page.waitForResponse(/is-enabled-to-operate/);
  await inFront(page.getByRole('button', { name: 'Más', exact: true })).click();
  await answer;
  await page.keyboard.press('Escape');
}

/** Logs in and opens the crypto screen. */
export async function openCrypto(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await askForCrypto(page);
  await followCryptoLink(page);
  await expect(page.getByText('Aprendé sobre Cripto')).toBeVisible();
}

/** Enters a trade on a coin's page, up to its confirmation. */
export async function trade(page: Page, kind: 'Comprar' | 'Vender', amount: string) {
  await inFront(page.getByRole('button', { name: kind, exact: true })).click();
  await page.getByTestId('CalculatorForm.originInput').fill(amount);
  await page.getByTestId('CalculatorForm.buttonContinue').click();
}

/** Accepts the conditions and confirms. */
export async function confirmTrade(page: Page) {
  await page.getByRole('checkbox', { name: 'Acepto las condiciones' }).click();
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
}
