import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import type { PracticeBank } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

/** From nowhere to the ways to invest. */
export async function openInvestments(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await inFront(page.getByRole('button', { name: 'Inversiones', exact: true }))
    .first()
    .click();
}

/** From nowhere to the trading screen, for who hasn't chosen how dollars are credited. */
export async function openDollars(page: Page, username?: string) {
  await openInvestments(page, username);
  await page.getByTestId('blueDollar').click();
  await page.getByTestId('AutomaticAccreditationLegalModal.later').click();
}

/** From the trading screen to the confirmation of a purchase. */
export async function buyDollars(page: Page, term: 'immediate' | 'twentyFour', dollars: string) {
  await page.getByTestId('buyButton').click();
  await page.getByTestId(`PurchaseTermModal.${term}`).click();
  await page.getByTestId('CalculatorForm.destinationInput').fill(dollars);
  await page.getByTestId('CalculatorForm.buttonContinue').click();
}

/** Accepts and confirms. The first order on a phone takes a code, with which the phone becomes secure. */
export async function confirmOrder(page: Page, bank?: PracticeBank, customer?: string) {
  await page.getByRole('checkbox', { name: 'Acepto la declaración jurada' }).click();
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
  if (bank) await confirmByCode(page, bank, customer);
}
