import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { askForAccount, choose, mailedLink, skipPhotos } from './openAccount.ts';
import { openTransfers } from './openTransfers.ts';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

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

/** Pastes over all that a field holds. */
async function paste(field: Locator, text: string) {
  await field.evaluate((_, copied) => navigator.clipboard.writeText(copied), text);
  await field.press('ControlOrMeta+A');
  await field.press('ControlOrMeta+V');
}

test('a number can be corrected in its middle and pasted with blanks, and refuses a digit that doesn’t fit', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByTestId('LoginScreen.buttonResetUserPass').click();
  await page.getByTestId('ForgotSelectorScreen.buttonResetUser').click();
  const person = page.getByTestId('ForgotUserScreen.inputDNI');
  await paste(person, ' 12.345.678');
  await expect(person).toHaveValue('12345678');
  for (const key of [...Array(7).fill('ArrowLeft'), '9']) await person.press(key);
  await expect(person).toHaveValue('12345678');
  await person.press('Delete');
  await person.press('9');
  await expect(person).toHaveValue('19345678');

  await openTransfers(page);
  await page.getByTestId('TransferScreen.buttonNewTransfer').click();
  await page.getByRole('button', { name: 'Nuevo contacto' }).click();
  const account = page.getByTestId('InputContactInformationScreen.inputInformation');
  await paste(account, ' 0170099220000012345671');
  await expect(page.getByTestId('InputContactInformationScreen.buttonValidate')).toBeEnabled();
  await account.press('8');
  await expect(account).toHaveValue(' 0170099220000012345671');

  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'SUBE', exact: true }).click();
  await page.getByRole('button', { name: 'Cargar Tarjeta' }).click();
  const card = page.getByTestId('NewSubeScreen.inputNumber');
  await paste(card, ' 6061 2688 1111 2345');
  await expect(card).toHaveValue('6061 2688 1111 2345');
  for (let steps = 0; steps < 9; steps += 1) await card.press('ArrowLeft'); // to behind the second blank
  for (const key of ['Backspace', 'Backspace', 'Backspace']) await card.press(key);
  await expect(card).toHaveValue('6061 2611 1123 45');
  for (const key of ['7', '9', '0']) await card.press(key);
  await expect(card).toHaveValue('6061 2679 1111 2345');
});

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
