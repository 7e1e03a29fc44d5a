import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

const LOAD = 'api/v1/refill/telephony/amount-load';
const number = (page: Page) => page.getByTestId('AddPhoneScreen.inputNumber');
const goOn = (page: Page) => page.getByTestId('AddPhoneScreen.buttonContinue');

async function openTopUps(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await page.getByRole('button', { name: 'Recargas', exact: true }).click();
}

async function enterNumber(page: Page, button: 'Nueva carga' | 'Agregar celular', digits: string) {
  await page.getByRole('button', { name: button }).click();
  await page.getByRole('button', { name: 'Zorzal', exact: true }).click();
  await number(page).fill(digits);
  await goOn(page).click();
}

test('a new phone number is topped up and saved once, though both answers get lost', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/refill/telephony/loads', status: 500 }); // a missing history must not delay the page
  const written = { phoneNumber: '+54 9 351 555-0199' }; // in the bank's own way
  await bank.fault({ path: 'api/v1/refill/telephony/loads', times: 99, fields: written });
  await openTopUps(page);
  await expect(page.getByRole('button', { name: 'Nueva carga' })).toBeVisible();
  await expectAccessible(page);
  await enterNumber(page, 'Nueva carga', '3515550199');
  await page.getByRole('button', { name: '$1.500', exact: true }).click();
  await bank.fault({ method: 'POST', path: 'api/v1/refill/telephony/', drop: true, carriedOut: true });
  await bank.fault({ method: 'POST', path: LOAD, drop: true, carriedOut: true });
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('Carga de $1.500,00 al celular 3515550199 realizada con éxito!')).toBeVisible();
  expect(await bank.requests(LOAD)).toHaveLength(1);
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByText('843.820,75')).toBeVisible(); // 845.320,75 less 1.500
});

/** Confirms a top-up of a new number, which the bank refuses, and closes the error. */
async function beRefused(page: Page, bank: PracticeBank) {
  await enterNumber(page, 'Nueva carga', '3515550199');
  await page.getByRole('button', { name: '$1.500', exact: true }).click();
  await bank.fault({ method: 'POST', path: LOAD, status: 409 });
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
}

test('a refused top-up can be tried again without saving its number twice', async ({ page, bank }) => {
  await openTopUps(page);
  await beRefused(page, bank);
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('Carga de $1.500,00 al celular 3515550199 realizada con éxito!')).toBeVisible();
  expect(await bank.requests('api/v1/refill/telephony/', 'POST')).toHaveLength(1);
});

test('the top-up page stays as it was if the companies fail to reload after an order', async ({
  page,
  bank,
}) => {
  await openTopUps(page);
  const history = page.getByRole('tab', { name: 'Historial' });
  await history.click();
  await beRefused(page, bank);
  const companies = 'api/v1/refill/telephony/available-providers';
  await bank.fault({ path: companies, status: 500, times: 9 });
  for (const from of ['ConfirmScreen', 'AddPhoneScreen']) {
    await page.getByTestId('Header.back').last().click();
    await expect(page.getByTestId(from)).toBeHidden();
  }
  await expect.poll(async () => (await bank.requests(companies))[0]?.status).toBe(500);
  await expect(page.getByTestId('ContainerParent.loader')).toBeHidden();
  await expect(history).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: 'Nueva carga' })).toBeVisible();
});

test('a new number can be topped up while the bank’s lists hang, once the companies are loaded', async ({
  page,
  bank,
}) => {
  const path = 'api/v1/refill/telephony';
  for (const list of [path, `${path}/loads`]) await bank.fault({ path: list, delayMs: 600_000, times: 9 });
  await bank.fault({ path: `${path}/available-providers`, status: 500, times: 2 });
  await openTopUps(page);
  await page.getByRole('button', { name: 'Nueva carga' }).click();
  await page.getByRole('dialog').getByText('Reintentar').click();
  await page.getByRole('button', { name: 'Zorzal', exact: true }).click();
  await number(page).fill('3515550199');
  await goOn(page).click();
  await page.getByRole('button', { name: '$1.500', exact: true }).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('Carga de $1.500,00 al celular 3515550199 realizada con éxito!')).toBeVisible();
});

test('a press chooses a company even if its logo appears before the finger is lifted', async ({ page }) => {
  const letCome = await holdBack(page, /\/pictures\/logo/, { times: 4 });
  await openTopUps(page);
  await page.getByRole('button', { name: 'Nueva carga' }).click();
  const company = page.getByRole('button', { name: 'Zorzal', exact: true });
  await company.hover({ position: { x: 40, y: 28 } });
  await page.mouse.down();
  letCome();
  await expect(company.getByRole('presentation')).toBeVisible();
  await page.mouse.up();
  await expect(number(page)).toBeVisible();
});

test('an invalid phone number is refused with the reason, and so is one that was saved before', async ({
  page,
}) => {
  await openTopUps(page, 'justo');
  await enterNumber(page, 'Agregar celular', '11-4567-12');
  await expect(page.getByText('Teléfono inválido')).toBeVisible();
  await expect(number(page)).toHaveValue('11456712');
  for (const digits of ['351155550142', '1544556677']) {
    await number(page).fill('');
    await number(page).pressSequentially(digits); // must not be cut to ten digits
    await goOn(page).click();
    await expect(page.getByText('Teléfono inválido')).toBeVisible();
  }
  await number(page).fill('1145671234');
  await goOn(page).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('Se agregó el celular 1145671234 con éxito!')).toBeVisible();
  await page.getByRole('button', { name: 'Aceptar' }).click();

  await enterNumber(page, 'Agregar celular', '1145671234');
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('Contacto existente')).toBeVisible();
});

test('a saved phone number and its name can be changed and deleted, though the answers get lost', async ({
  page,
  bank,
}) => {
  const loseAnswer = (method: string) =>
    bank.fault({ method, path: 'api/v1/refill/telephony/', drop: true, carriedOut: true });
  await openTopUps(page);
  await page.getByRole('button', { name: /Abuela Nelly/ }).click();
  await page.getByRole('button', { name: 'Editar', exact: true }).click();
  const change = page.getByRole('button', { name: 'Modificar' });
  await inFront(page.getByRole('button', { name: '1155550142', exact: true })).click();
  await number(page).fill('1155550143');
  await goOn(page).click();
  await page.getByTestId('EditContact.inputName').fill('Nelly');
  await change.click();
  await loseAnswer('PUT');
  await page.getByRole('button', { name: 'Si', exact: true }).click();
  await page.getByRole('button', { name: /Nelly.*1155550143/ }).click();
  await page.getByRole('button', { name: 'Editar', exact: true }).click();
  await page.getByTestId('EditContact.inputName').fill('NELLY'); // only differs in its letters' case
  await expect(change).toBeDisabled();
  await page.getByRole('button', { name: 'Eliminar' }).click();
  await loseAnswer('DELETE');
  await page.getByRole('dialog').getByRole('button', { name: 'Eliminar' }).click();
  await expect(page.getByTestId('ChargePhoneMainScreen')).toBeVisible();
  await expect(page.getByText('1155550143')).toBeHidden();
});

for (const [feature, flow, path] of [
  ['Recargas', 'refills', 'api/v1/refill/telephony'],
  ['SUBE', 'sube', 'api/v1/sube'],
] as const)
  test(`${feature} shows that it is switched off, even if its lists fail to load`, async ({ page, bank }) => {
    await bank.flow(flow, false);
    await bank.fault({ path, status: 500, times: 20 });
    await page.goto('/');
    await logIn(page);
    await page.getByRole('button', { name: feature, exact: true }).click();
    await page.getByRole('button', { name: 'Aceptar' }).click();
    await expect(page.getByText('845.320,75').first()).toBeVisible(); // back at home, under no other notice
    await expect(page.getByText('¡Ocurrió un error!')).toBeHidden();
  });
