import type { Page } from '@playwright/test';

import type { PracticeBank } from './fixtures.ts';
import { openInvestments } from './openInvestments.ts';

/** From nowhere to the home of the funds. */
export async function openFunds(page: Page, username?: string) {
  await openInvestments(page, username);
  await page.getByTestId('investmentFunds').click();
}

/** Accepts a fund's terms and confirms. The first order on a phone takes a code, with which the phone becomes secure. */
export async function confirmFundOrder(page: Page, bank?: PracticeBank, customer?: string) {
  await page.getByRole('checkbox', { name: 'Acepto los términos y el reglamento' }).click();
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
  if (!bank) return;
  await page.getByRole('button', { name: 'Enviar código' }).click();
  await page.getByTestId('SecondFactorModal.input').fill(await bank.code('EMAIL', customer));
  await page.getByTestId('SecondFactorModal.confirmButton').dblclick();
}
