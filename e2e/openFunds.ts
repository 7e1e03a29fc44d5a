import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import type { PracticeBank } from './fixtures.ts';
import { openInvestments } from './openInvestments.ts';

/** Logs in and opens the investment funds. */
export async function openFunds(page: Page, username?: string) {
  await openInvestments(page, username);
  await page.getByTestId('investmentFunds').click();
}

/** Accepts a fund's terms and confirms. Only the first order on a phone needs a code: pass the `bank` for that one. */
export async function confirmFundOrder(page: Page, bank?: PracticeBank, customer?: string) {
  await page.getByRole('checkbox', { name: 'Acepto los términos y el reglamento' }).click();
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
  if (bank) await confirmByCode(page, bank, customer);
}
