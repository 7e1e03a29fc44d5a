import type { Page } from '@playwright/test';

import type { PracticeBank } from './fixtures.ts';

/** Requests the code by e-mail and confirms it with a double tap, as impatient customers do. */
export async function confirmByCode(page: Page, bank: PracticeBank, customer?: string) {
  await page.getByRole('button', { name: 'Enviar código' }).click();
  await page.getByTestId('SecondFactorModal.input').fill(await bank.code('EMAIL', customer));
  await page.getByTestId('SecondFactorModal.confirmButton').dblclick();
}
