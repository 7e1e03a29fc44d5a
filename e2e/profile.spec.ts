import type { Page } from '@playwright/test';

import { dayOf } from '../sandbox/frame/calendar.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { fillLogin, logIn } from './logIn.ts';
import { openPage } from './mainPages.ts';
import { operateOnce } from './operateOnce.ts';
import { repeatTransfer } from './repeatTransfer.ts';
import { setOffline } from './setOffline.ts';
import { wordsOf } from './wordsOf.ts';

const openProfile = (page: Page) => page.getByRole('button', { name: 'Tu perfil' }).click();
const choose = (page: Page, name: string | RegExp) => inFront(page.getByRole('button', { name })).click();

/** Returns the words of the open document, and closes it. */
async function readDocument(page: Page) {
  const viewer = page.getByRole('dialog');
  const download = page.waitForEvent('download');
  await viewer.getByRole('button', { name: /Descargar/ }).click();
  const words = await wordsOf(await download);
  await viewer.getByRole('button', { name: 'Cerrar' }).click();
  await expect(viewer).toBeHidden();
  return words;
}

test('each kind of operation has its own list of receipts, and each receipt shows the right operation', async ({
  page,
  bank,
}) => {
  test.slow(); // six receipts
  await page.goto('/');
  await operateOnce(page, bank);
  await openProfile(page);
  await expectAccessible(page);
  await choose(page, 'Comprobantes');
  for (const [tab, row, words] of [
    ['Plazo fijo', /\$20\.715,07/, ['$ 20.000,00', 'Acreditación en cuenta']],
    ['Transferencias', /\$1\.234,50/, ['$ 1.234,50']],
    ['Operación de cambio', /\$14\.650,00.*u\$s10,00/, ['$ 14.650,00', '$ 19.045,00', 'u$s 10,00']],
    ['Pago de servicios', /\$512,25/, ['$ 512,25', '1145670000']],
    ['Pagos con QR', /Feria del Parque.*750,50/, ['Feria del Parque', '$ 750,50']],
    ['Cripto', /\$5\.000,75.*USDC/, ['$ 5.000,75']],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    await choose(page, row);
    expect(await readDocument(page)).toEqual(expect.arrayContaining([...words]));
  }
  // Some banks refuse to list days to come.
  const days = (await bank.requests()).map(({ query }) => query.dateTo ?? query.untilDate ?? '');
  expect(days.filter((day) => day > dayOf(new Date()))).toEqual([]);
});

test('a phone marked as secure needs no code for transfers until it is unmarked, in whichever tab', async ({
  page,
  bank,
}) => {
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1')); // hides the notice for new customers
  await page.goto('/');
  await logIn(page);
  const openSecurity = async (tab: Page) => {
    await openProfile(tab);
    await choose(tab, 'Seguridad');
    await choose(tab, 'Teléfono seguro');
  };

  await openSecurity(page);
  await choose(page, 'Marcar como teléfono seguro');
  await choose(page, 'Enviar código');
  await page.getByTestId('SecondFactorModal.input').fill(await bank.code());
  await page.getByTestId('SecondFactorModal.confirmButton').click();
  await expect(page.getByText('Marcaste tu dispositivo como seguro')).toBeVisible();
  await choose(page, 'Finalizar');
  await repeatTransfer(page);
  await page.getByTestId('TransferFooter.doneButton').click();

  const otherTab = await page.context().newPage();
  await otherTab.goto('/');
  await logIn(otherTab);
  await openSecurity(page);
  await choose(page, 'Cambiar a teléfono no seguro');
  await choose(page, 'Finalizar');
  await openSecurity(otherTab);
  await expect(otherTab.getByRole('button', { name: 'Marcar como teléfono seguro' })).toBeVisible();
  await otherTab.keyboard.press('Escape');
  await openPage(otherTab, 'HomeStack', 'Account');
  for (const tab of [page, otherTab]) {
    await repeatTransfer(tab);
    await expect(inFront(tab.getByRole('button', { name: 'Enviar código' }))).toBeVisible();
  }
});

test('logging out works even without network, and the next customer sees nothing of the previous one', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await logIn(page);
  await openProfile(page);
  await choose(page, 'Cerrar sesión');
  await choose(page, 'No');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await bank.requests('api/v1/user/logout')).toEqual([]);

  await setOffline(page, true);
  await choose(page, 'Cerrar sesión');
  await choose(page, 'Sí');
  await expect(page.getByTestId('LoginScreen')).toBeVisible();
  await expect(page.getByText('Ferreyra')).toHaveCount(0);
  await choose(page, 'Aceptar'); // the login says that there is no network
  await setOffline(page, false);

  await logIn(page, 'sindolares');
  await openProfile(page);
  await choose(page, 'Datos Personales');
  await expect(page.getByTestId('PersonalDataScreen')).toContainText('sin*');
  await expect(page.getByTestId('PersonalDataScreen')).not.toContainText('cliente');
});

test('a link opens the account’s contracts, and Back leads to all legal documents', async ({ page }) => {
  await page.goto('/caja-de-ahorro/?ca=1');
  await fillLogin(page);
  await choose(page, /^Apertura de caja de ahorro/);
  expect(await readDocument(page)).toEqual(expect.arrayContaining(['Lucía Ferreyra']));
  await page.goBack();
  await choose(page, 'Garantía de los depósitos');
  await expect(page.getByText(/Ley 24\.485/)).toBeVisible();
});
