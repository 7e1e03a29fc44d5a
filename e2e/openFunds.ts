import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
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
  if (bank) await confirmByCode(page, bank, customer);
}
