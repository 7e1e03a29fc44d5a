import { PASSWORD } from '../sandbox/customers.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { openInvestments } from './openInvestments.ts';
import { openTransfers } from './openTransfers.ts';

test('a user name, Tab, the password and Enter log in', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('LoginScreen.inputUsername').click();
  await page.keyboard.type('cliente');
  await page.keyboard.press('Tab');
  await page.keyboard.type(PASSWORD);
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: 'Mostrar Usuario' })).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Mostrar Contraseña' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
});

test('the focus moves to the title of a new page, and returns to the link on the way back', async ({
  page,
}) => {
  await page.goto('/');
  await logIn(page);
  const link = inFront(page.getByRole('link', { name: 'Movimientos' }));
  await link.press('Enter');
  const title = page.getByRole('heading', { name: 'Pesos' });
  await expect(title).toBeFocused();
  await expect(title).toHaveCSS('outline-style', 'none'); // the ring's white edges would cover it
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Filtrar' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: 'Volver' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(link).toBeFocused();

  const scan = inFront(page.getByRole('button', { name: 'Escanear QR' }));
  await scan.press('Enter'); // opens a page without a title
  await expect(page.getByText('Escaneá el QR para pagar')).toBeVisible();
  await page.goBack();
  await expect(scan).toBeFocused();
});

test('the focus also moves to a page that a sheet has opened', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  const more = inFront(page.getByRole('button', { name: 'Más' }));
  await more.press('Enter');
  await page.getByRole('button', { name: 'Ver resúmenes' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Resúmenes' })).toBeFocused();
  await page.goBack();
  await expect(more).toBeFocused();
});

test('a closed sheet returns the focus to the page, even if its button is gone', async ({ page }) => {
  await page.goto('/');
  const password = page.getByTestId('LoginScreen.inputPassword');
  await page.getByTestId('LoginScreen.inputUsername').fill('cliente');
  await password.fill('Nada1234');
  await password.press('Enter');
  await page.getByTestId('RootBottomModal.button').press('Enter');
  await expect(password).toBeFocused();

  await logIn(page);
  const more = inFront(page.getByRole('button', { name: 'Más' }));
  await more.press('Enter');
  await page.getByTestId('MoreActionsButton.changeAlias').press('Enter');
  await page.getByTestId('ChangeAliasModal.cancel').press('Enter');
  await expect(more).toBeFocused();
});

test('a button that disappears when pressed leaves the focus on the page', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Servicios', exact: true }).click();
  await page.getByTestId('OpenSearchBox').click();
  const field = page.getByTestId('ServiceSearchBox');
  await field.fill('ombú');
  await page.getByRole('button', { name: 'Borrar la búsqueda' }).press('Enter');
  await expect(field).toBeFocused();
});

test('an amount field has the focus at once, and Back returns it to the button before', async ({ page }) => {
  await openInvestments(page);
  const dollars = page.getByTestId('officialDollar');
  await dollars.press('Enter');
  await page.getByTestId('InvestmentsIntroModal.buttonContinue').press('Enter');
  await expect(page.getByTestId('ExchangeForm.originInput')).toBeFocused();
  const asked = page.waitForResponse(/user-status$/);
  await page.goBack();
  await asked; // the page loads its data again, and must not lose the focus by that
  await expect(dollars).toBeFocused();
});

test('Back also returns the focus after a page with autofocus', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await inFront(page.getByRole('button', { name: 'Más' })).press('Enter');
  await page.getByRole('button', { name: 'Extracción sin tarjeta' }).press('Enter');
  const order = page.getByRole('button', { name: 'Extraer', exact: true });
  await order.press('Enter');
  await page.getByRole('button', { name: 'Extraer para terceros' }).press('Enter');
  await expect(page.getByTestId('WOCAddBeneficiaryScreen.firstName')).toBeFocused();
  await page.goBack();
  await expect(order).toBeFocused();
});

test('the focus leaves an account that is no longer shown, and returns with it', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  const choose = async (currency: string) => {
    await inFront(page.getByTestId('DropdownAccountSelector')).press('Enter');
    await page.getByTestId(`DropdownOptions.${currency}`).press('Enter');
  };
  await choose('USD');
  await expect(inFront(page.getByTestId('AccountPage.USD'))).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Caja de ahorro en dólares' })).toBeFocused();
  await choose('ARS');
  await expect(inFront(page.getByTestId('DropdownAccountSelector'))).toBeFocused();
});

test('while another tab is open, nothing on the home can have the focus', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('tab', { name: 'Mis tarjetas' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Mis tarjetas' })).toBeVisible();
  const link = page.getByTestId('movements').first();
  await link.focus();
  await expect(link).not.toBeFocused();
});

test.describe('in a low window', () => {
  test.use({ viewport: { width: 390, height: 480 } });

  test('the tab bar never covers what has the focus on the home', async ({ page }) => {
    await page.goto('/');
    await logIn(page);
    await expect(page.getByText('Compra MEP')).toBeVisible();
    await page.getByTestId('QuotationsWidget.refresh').focus();
    await page.keyboard.press('Tab');
    const price = page.getByRole('button', { name: /^Compra MEP/ });
    await expect(price).toBeFocused();
    const card = await price.boundingBox();
    const bar = await page.getByRole('tablist').last().boundingBox();
    expect((card?.y ?? 0) + (card?.height ?? 0)).toBeLessThan(bar?.y ?? 0);
  });

  test('Tab reaches all transfers, in the order on the screen', async ({ page }) => {
    await openTransfers(page);
    await expect(page.getByRole('button', { name: /^Repetir/ }).first()).toBeVisible();
    const contacts = page.getByRole('tab', { name: 'Contactos' });
    await contacts.press('Space');
    await expect(contacts).toHaveAttribute('aria-selected', 'true');
    await page.getByRole('tab', { name: 'Historial' }).press('Space');
    await expect(page.getByRole('button', { name: /^Repetir/ }).first()).toBeVisible();
    await page.keyboard.press('Tab');
    const places: number[] = [];
    // Each row takes two presses. The 20th is on the second page, and on some days the past year has only 24.
    for (let presses = 0; presses < 40; presses += 1) {
      await expect(page.locator('[data-loader]')).toHaveCount(0); // behind the last loaded row, Tab would leave the page
      await page.keyboard.press('Tab');
      const row = page.locator(':focus').locator('xpath=ancestor::*[contains(@style, "top:")][1]');
      places.push(await row.evaluate(({ style }) => Number.parseFloat(style.top), null, { timeout: 5000 }));
    }
    expect(places).toEqual(places.toSorted((one, other) => one - other));
  });

  test('a confirmation can be scrolled to its last detail by keyboard', async ({ page }) => {
    await openTransfers(page);
    await page
      .getByRole('button', { name: /^Repetir/ })
      .first()
      .click();
    await page.getByTestId('TransferScreen.inputAmount').fill('100');
    await page.getByTestId('TransferScreen.buttonContinue').press('Enter');
    await expect(page.getByRole('heading', { name: 'Confirmar' })).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(page.locator(':focus')).toContainText('Importe');
    await page.keyboard.press('End');
    await expect(page.getByTestId('TransferConfirm.email')).toBeInViewport();
  });
});
