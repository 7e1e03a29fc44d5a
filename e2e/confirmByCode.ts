import type { Page } from '@playwright/test';

import type { PracticeBank } from './fixtures.ts';

/**
 * Requests the code by e-mail and confirms it with a double tap, as impatient customers do. Marks the browser as safe
 * where that is offered, so that later orders need no code.
 */
export async function confirmByCode(page: Page, bank: PracticeBank, customer?: string) {
  await page.getByRole('button', { name: 'Enviar código' }).click();
  await page.getByTestId('SecondFactorModal.input').fill(await bank.code('EMAIL', customer));
  const mark = page.getByRole('switch', { name: 'Marcar mi teléfono como seguro' });
  if (await mark.isVisible()) await mark.click();
  await page.getByTestId('SecondFactorModal.confirmButton').dblclick();
}
