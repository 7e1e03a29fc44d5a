import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { logIn } from './logIn.ts';

const NEW = '6061268811112222';
const BROKEN = '6061268800000000';
const number = (page: Page) => page.getByTestId('NewSubeScreen.inputNumber');
const goOn = (page: Page) => page.getByTestId('NewSubeScreen.buttonContinue');

async function openSube(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await page.getByRole('button', { name: 'SUBE', exact: true }).click();
}

/** Enters a new transport card, up to the sheet that asks for the amount. */
async function enterCard(page: Page, digits: string) {
  await page.getByRole('button', { name: 'Cargar Tarjeta' }).click();
  await number(page).fill(digits);
  await goOn(page).click();
  await page.getByTestId('NewSubeScreen2.inputName').fill('Mario Silva');
  await page.getByTestId('NewSubeScreen2.buttonContinue').click();
}

async function load(page: Page, amount: string) {
  await page.getByRole('button', { name: amount, exact: true }).click();
  await page.getByTestId('SubeChargeSheet.account').click();
}

const loads = async (bank: PracticeBank, card: string) =>
  (await bank.requests(`api/v1/sube/card/${card}/amount-load`)).map(({ status }) => status);

test('a new SUBE card is saved and topped up once, though the answer gets lost', async ({ page, bank }) => {
  await bank.fault({ path: 'api/v1/sube/loads', status: 500 }); // a missing history must not delay the page
  await openSube(page);
  await enterCard(page, NEW);
  await bank.fault({ path: `api/v1/sube/card/${NEW}/amount-load`, drop: true, carriedOut: true });
  await load(page, '$2.000');
  await expect(
    page.getByTestId('DoneScreen').getByText(/¡Carga de \$2\.000,00 realizada con éxito!/),
  ).toBeVisible();
  expect(await loads(bank, NEW)).toHaveLength(1);
  await page.getByTestId('DoneScreen.buttonContinue').click();
  await expect(page.getByText('843.320,75')).toBeVisible(); // 845.320,75 less 2.000
  await page.getByRole('button', { name: 'SUBE', exact: true }).click();
  await expect(page.getByRole('button', { name: /Mario Silva.*6061 2688 1111 2222/ })).toBeVisible();
  await expectAccessible(page);
});

test('a refused top-up of a new SUBE card shows the bank’s reason, keeps the card, and can be tried again', async ({
  page,
  bank,
}) => {
  await openSube(page);
  await enterCard(page, BROKEN);
  await load(page, '$1.000');
  await expect(page.getByText(/La tarjeta está dada de baja/)).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('NewSubeScreen2.buttonContinue').click();
  await load(page, '$1.000');
  await expect(page.getByText(/La tarjeta está dada de baja/)).toBeVisible();
  expect(await loads(bank, BROKEN)).toEqual([422, 422]);

  await page.keyboard.press('Escape');
  await page.getByTestId('Header.back').last().click();
  await page.getByTestId('Header.back').last().click();
  await page.getByRole('button', { name: 'Editar Tarjetas de SUBE' }).click();
  await page
    .getByRole('button', { name: /Mario Silva/ })
    .last()
    .click();
  await bank.fault({ method: 'DELETE', path: 'api/v1/sube/card', drop: true, carriedOut: true });
  await page.getByRole('button', { name: 'Eliminar' }).click();
  await expect(page.getByTestId('EditSubeScreen').getByText('Mario Silva')).toBeHidden();
});

test('an invalid SUBE number shows an error beside it, and a top-up above the balance can’t be paid', async ({
  page,
}) => {
  await openSube(page, 'justo');
  await page.getByRole('button', { name: 'Cargar Tarjeta' }).click();
  await number(page).fill('606126881111222');
  await goOn(page).click();
  await expect(page.getByText('Número de tarjeta incorrecto')).toBeVisible();
  await number(page).fill('1111222233334444');
  await goOn(page).click();
  await expect(page.getByText('El número de tarjeta es incorrecto')).toBeVisible();
  await expect(number(page)).toHaveValue('1111 2222 3333 4444');

  await page.getByTestId('Header.back').last().click();
  await enterCard(page, NEW);
  await page.getByRole('button', { name: '$20.000' }).click();
  await expect(page.getByText('Saldo insuficiente: $12.500,00')).toBeVisible();
  await expect(page.getByTestId('SubeChargeSheet.account')).not.toHaveRole('button');
});

test.describe('on the map', () => {
  test.use({ geolocation: { latitude: -34.6037, longitude: -58.3816 }, permissions: ['geolocation'] });

  test('the SUBE machines nearby show their address and distance', async ({ page }) => {
    await openSube(page);
    await page.getByRole('button', { name: 'Ver terminales de carga' }).click();
    await page.getByRole('button', { name: 'San Martín 100' }).click();
    await expect(page.getByText('San Martín 100 Buenos Aires')).toBeVisible();
    await expect(page.getByText(/^\d+ m\.$/)).toBeVisible();
  });

  test('without a location, it shows the SUBE machines of Buenos Aires', async ({ page, context }) => {
    await context.clearPermissions();
    await openSube(page);
    await page.getByRole('button', { name: 'Ver terminales de carga' }).click();
    await expect(page.getByText(/^No sabemos dónde estás/)).toBeVisible();
    await expect(page.getByText('Buenos Aires')).toBeVisible();
    await expect(page.getByRole('button', { name: /lugares juntos/ }).first()).toBeInViewport();
  });
});
