import type { Page } from '@playwright/test';

/** Repeats the newest transfer as far as the press that sends it, or asks for a code first. */
export async function repeatTransfer(page: Page) {
  await page.getByRole('tab', { name: 'Transferir' }).click();
  await page
    .getByRole('button', { name: /^Repetir/ })
    .first()
    .click();
  await page.getByTestId('TransferScreen.inputAmount').fill('1500'); // what is left is enough for a second one
  await page.getByTestId('TransferScreen.buttonContinue').click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
}
