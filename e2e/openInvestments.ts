import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import type { PracticeBank } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

/** Logs in and opens the list of investments. */
export async function openInvestments(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await inFront(page.getByRole('button', { name: 'Inversiones', exact: true }))
    .first()
    .click();
}

/** Logs in and opens the dollar trading screen. The customer must not have chosen yet how dollars are credited. */
export async function openDollars(page: Page, username?: string) {
  await openInvestments(page, username);
  await page.getByTestId('blueDollar').click();
  const later = page.getByTestId('AutomaticAccreditationLegalModal.later');
  await later.waitFor();
  // The choice counts as an order, after which the page loads everything again.
  const reloaded = page.waitForResponse(
    (answer) => answer.url().endsWith('/automatic') && answer.request().method() === 'GET',
  );
  await later.click();
  await reloaded;
}

/** Enters a purchase on the dollar trading screen, up to its confirmation. */
export async function buyDollars(page: Page, term: 'immediate' | 'twentyFour', dollars: string) {
  await page.getByTestId('buyButton').click();
  await page.getByTestId(`PurchaseTermModal.${term}`).click();
  await page.getByTestId('CalculatorForm.destinationInput').fill(dollars);
  await page.getByTestId('CalculatorForm.buttonContinue').click();
}

/** Accepts the declaration and confirms. Only the first order on a phone needs a code: pass the `bank` for that one. */
export async function confirmOrder(page: Page, bank?: PracticeBank, customer?: string) {
  await page.getByRole('checkbox', { name: 'Acepto la declaración jurada' }).click();
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
  if (bank) await confirmByCode(page, bank, customer);
}
