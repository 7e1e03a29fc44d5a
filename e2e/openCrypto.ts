import type { Page } from '@playwright/test';

import { expect } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

/** Follows the notification that leads to the coins: no button does. */
export async function followCryptoLink(page: Page) {
  await inFront(page.getByTestId('notificationsBell')).click();
  await page.getByText('Tu primera cripto, desde $1.000').click();
}

/** "Más" asks the bank whether the customer may trade coins; until it has said yes, the link opens nothing. */
export async function askForCrypto(page: Page) {
  const answer = page.waitForResponse(/is-enabled-to-operate/);
  await inFront(page.getByRole('button', { name: 'Más', exact: true })).click();
  await answer;
  await page.keyboard.press('Escape');
}

/** From nowhere to the coins. */
export async function openCrypto(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await askForCrypto(page);
  await followCryptoLink(page);
  await expect(page.getByText('Aprendé sobre Cripto')).toBeVisible();
}

/** From a coin's page to the confirmation of a trade. */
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
