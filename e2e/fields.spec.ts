import type { Page } from '@playwright/test';

import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { askForAccount, choose, mailedLink, skipPhotos } from './openAccount.ts';
import { openTransfers } from './openTransfers.ts';

/** Makes the page see as much of the window as a phone's keyboard, or a customer who zooms in, leaves of it. */
const show = (page: Page, part: { height: number; scale: number }) =>
  page.evaluate((seen) => {
    for (const [name, value] of Object.entries(seen))
      Object.defineProperty(visualViewport, name, { value, configurable: true });
  }, part);

/** Waits for as long as an order may take to ask for a code, and expects none. */
async function expectNoOrder(page: Page) {
  await page.waitForTimeout(1000);
  await expect(page.getByRole('button', { name: 'Enviar código' })).toBeHidden();
}

test('Enter leads to the next empty field, but sends neither a transfer nor an order for cash', async ({
  page,
}) => {
  await openTransfers(page);
  await page
    .getByRole('button', { name: /^Repetir/ })
    .first()
    .click();
  const amount = page.getByTestId('TransferScreen.inputAmount');
  await amount.fill('100');
  await show(page, { height: 500, scale: 1 });
  await amount.press('Enter'); // only closes the keyboard
  await expect(amount).not.toBeFocused();
  await show(page, { height: 422, scale: 2 });
  await amount.press('Enter');
  const reference = page.getByTestId('TransferConfirm.reference');
  const email = page.getByTestId('TransferConfirm.email');
  await reference.fill('Alquiler');
  await reference.press('Enter');
  await expect(email).toBeFocused();
  await email.fill('ana@correo.example');
  await email.press('Enter');
  await expectNoOrder(page);

  await page.goto('/');
  await logIn(page);
  await page.getByTestId('HomeMainButtons.buttonMoreActions').click();
  await page.getByRole('button', { name: 'Extracción sin tarjeta' }).click();
  await page.getByRole('button', { name: 'Extraer', exact: true }).click();
  await page.getByRole('button', { name: 'Extraer para mí' }).click();
  const cash = page.getByTestId('inputExtraction');
  await cash.fill('1000');
  await expect(page.getByTestId('continueExtraction')).toBeEnabled();
  await cash.press('Enter');
  await expectNoOrder(page);
});

test('an applicant who presses Enter can still add the floor and the flat', async ({ page, bank }) => {
  const email = 'ana.paz@correo.example';
  await askForAccount(page, email);
  const link = await mailedLink(bank, email);
  await page.goto(link);
  await page.getByTestId('preOBTyCScreen.checkbox').waitFor();
  await skipPhotos(page, bank, link);
  await page.getByTestId('RootScreen.createAccount').click();
  await page.getByTestId('ResumeOnboardingModal').getByText('Continuar').click();
  await choose(page, 'AddressInput.province', 'Córdoba');
  await choose(page, 'AddressInput.locality', 'Río Cuarto');
  const fields = ['postalCode', 'street', 'streetNumber', 'floor', 'dpto'];
  await page.getByTestId('AddressInput.postalCode').focus();
  for (const [index, text] of ['5800', 'Belgrano', '120', '2', 'B'].entries()) {
    await expect(page.getByTestId(`AddressInput.${fields[index]}`)).toBeFocused();
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await expect(page.getByText('Configurar usuario')).toBeVisible();
  const sent = (await bank.requests()).filter(({ path }) => path.endsWith('personal-details'));
  expect(sent).toMatchObject([{ body: { address: { streetNumber: '120', floor: '2', apartment: 'B' } } }]);
});
