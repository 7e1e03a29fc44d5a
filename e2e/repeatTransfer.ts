import type { Page } from '@playwright/test';

/** Repeats the newest transfer, up to the press that sends it or asks for a code. */
export async function repeatTransfer(page: Page) {
  await page.getByRole('tab', { name: 'Transferir' }).click();
  await page
    .getByRole('button', { name: /^Repetir/ })
    .first()
    .click();
  await page.getByTestId('TransferScreen.inputAmount').fill('1500'); // leaves enough money for a second transfer
  await page.getByTestId('TransferScreen.buttonContinue').click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
}
