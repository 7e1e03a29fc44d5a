import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
import { fillLogin, logIn } from './logIn.ts';
import { repeatTransfer } from './repeatTransfer.ts';
import { swipe } from './swipe.ts';

const pesos = (page: Page) => page.getByTestId('AccountPage.ARS');
const dollars = (page: Page) => page.getByTestId('AccountPage.USD');
const selector = (page: Page) => page.getByTestId('DropdownAccountSelector');
const amounts = (page: Page) => page.getByTestId('amount');
/** Finds the latest movements by their dates, since their texts depend on the day. */
const movements = (page: Page) => pesos(page).getByText(/^\d\d\/\d\d\/\d\d$/);

test('the home shows the accounts in pesos and dollars, and none in euros', async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'euros');
  await expect(amounts(page)).toHaveText(['54.300,00', '320,00']);
  await expect(pesos(page)).toBeInViewport();

  await selector(page).first().click();
  await expect(page.getByRole('radio')).toHaveText(['Pesos', 'Dólares']);
  await page.getByRole('radio', { name: 'Dólares' }).click();
  await expect(dollars(page)).toBeInViewport({ ratio: 0.9 });
  await expect(selector(page)).toHaveText(['Pesos', 'Dólares']);
});

test('the eye button hides the balances of the whole app, also after the next login', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await expect(amounts(page)).toHaveText(['845.320,75', '1.250,40']);
  await page.getByRole('button', { name: 'Ocultar los saldos' }).first().click();
  await expect(amounts(page)).toHaveText(['●●●●', '●●●●']);
  await page.reload();
  await logIn(page);
  await expect(amounts(page)).toHaveText(['●●●●', '●●●●']);
  await page.getByRole('tab', { name: 'Tarjetas' }).click();
  await expect(page.getByTestId('SmallDebitCard.buttonCard')).toContainText('●●●●');
  await page.goto('/plazo-fijo');
  await fillLogin(page);
  await expect(page.getByTestId('FixedTermsPendingsScreen')).toContainText('●●●●');
  await expect(page.getByTestId('FixedTermsPendingsScreen')).not.toContainText(',');
  await page.goto('/home-inversiones');
  await fillLogin(page);
  await expect(page.getByText('Saldo disponible').locator('..')).toHaveText(/ARS●●●●/);
});

test('the balance doesn’t wait for other data, which can be reloaded if it fails', async ({ page }) => {
  await holdBack(page, /\/(exchanges|paid-account)\/rate/, { times: 9 });
  const failPrices = await holdBack(page, /\/dolar-mep\/\w+-price$/, { times: 2, status: 500 });
  const failMovements = await holdBack(page, /\/movements\?/, { status: 500 });
  await page.route(/\/active-cards$/, (route) => route.fulfill({ status: 500 }), { times: 1 });
  await page.goto('/');
  await logIn(page);
  await expect(amounts(page).first()).toHaveText('845.320,75');
  failPrices();
  failMovements();

  await expect(pesos(page).getByText(/No pudimos cargar las cotizaciones/)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByTestId('QuotationsWidget.refresh').click();
  await expect(pesos(page).getByText('Compra MEP')).toBeVisible();
  await pesos(page).getByText('Reintentar').click();
  await expect(movements(page).first()).toBeVisible();
});

test('a hanging service for investments holds up neither movements nor contacts, the next login or a transfer', async ({
  page,
  bank,
}) => {
  for (const path of ['exchanges/dollar-mep/*', 'investments/dolar-mep/*', 'investor/test'])
    await bank.fault({ path: `api/v1/${path}`, times: 99, delayMs: 130_000 });
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
  await page.goto('/');
  await logIn(page);
  await page.getByTestId('QuotationsWidget.refresh').click(); // as customers do who see no prices
  await page.getByTestId('movements').first().click();
  await expect(inFront(page.getByText(/^\d\d\/\d\d\/\d\d$/)).first()).toBeVisible();
  await page.getByTestId('Header.back').click();
  await page.getByRole('tab', { name: 'Transferir' }).click();
  await page.getByText('Contactos', { exact: true }).first().click();
  await expect(page.getByText('Inmobiliaria').first()).toBeVisible();

  await page.goBack();
  await page.getByRole('tab').first().click();
  await inFront(page.getByRole('button', { name: 'Tu perfil' })).click();
  for (const name of ['Cerrar sesión', 'Sí']) await inFront(page.getByRole('button', { name })).click();
  await logIn(page);
  await repeatTransfer(page);
  await confirmByCode(page, bank);
  await expect(page.getByText('¡Se realizó tu transferencia!')).toBeVisible();
});

test('a refresh that fails says so: old prices disappear, old movements stay', async ({ page, bank }) => {
  await page.goto('/');
  await logIn(page);
  await expect(pesos(page).getByText('Compra MEP')).toBeVisible();
  await expect(movements(page).first()).toBeVisible();

  await bank.fault({ path: 'api/v1/investments/dolar-mep/sale-price', status: 500 });
  await page.getByTestId('QuotationsWidget.refresh').click();
  await expect(pesos(page).getByText(/No pudimos cargar las cotizaciones/)).toBeVisible();
  await expect(pesos(page).getByText('Compra MEP')).toBeHidden();

  await bank.fault({ path: 'api/v1/account/*/movements', status: 500 });
  await swipe(page, page.getByTestId('QuotationsWidget.refresh'), { y: 200 });
  await expect(page.getByRole('dialog').getByText('¡Ocurrió un error!')).toBeVisible();
  await expect(movements(page).first()).toBeVisible();
});

test('after a transfer the known movements stay until the new ones come, and grey rows answer a pull', async ({
  page,
  bank,
}) => {
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
  await page.goto('/');
  await logIn(page);
  await expect(movements(page).first()).toBeVisible();
  await repeatTransfer(page);
  await confirmByCode(page, bank);
  const answer = await holdBack(page, /\/movements\?/, { times: 2 });
  const asked = page.waitForRequest(/\/movements\?/);
  await page.getByRole('button', { name: 'Finalizar' }).click();
  await asked;
  await expect(movements(page).first()).toBeVisible({ timeout: 1000 });
  answer();
  await expect(pesos(page).getByText('1.500,00').first()).toBeVisible();

  const answerPull = await holdBack(page, /\/movements\?/);
  await swipe(page, page.getByTestId('QuotationsWidget.refresh'), { y: 200 });
  await expect(movements(page)).toHaveCount(0);
  answerPull();
  await expect(movements(page).first()).toBeVisible();
});

test('offers that load late don’t shift the home, and are shown at the next visit', async ({ page }) => {
  const { promise: late, resolve: answer } = Promise.withResolvers<void>();
  await page.route(/\/(active-cards|transfer\/enabled|user-metadata\?.*)$/, async (route) => {
    await late;
    const isDisabled = route.request().url().endsWith('/enabled');
    await (isDisabled ? route.fulfill({ json: false }) : route.fallback());
  });
  await page.goto('/');
  await logIn(page, 'oferta');
  await expect(page.getByText('Préstamos', { exact: true })).toBeVisible();
  await expect(pesos(page).getByText('Mi dinero')).toBeVisible();

  const offer = pesos(page).getByText('CAMILA');
  const promotions = pesos(page).getByText('Promociones');
  const answered = page.waitForResponse(/credit-cards-available/);
  answer();
  await expect(pesos(page).getByText(/En 24 horas hábiles/)).toBeVisible(); // a notice that is shown even if it is late
  await answered;
  await expect(promotions.or(offer)).toBeHidden();
  await page.getByTestId('movements').first().click();
  await page.getByTestId('Header.back').click();
  await expect(promotions).toBeVisible();
  await expect(offer).toBeVisible();
});

test('malformed answers only affect their own part of the home', async ({ page }) => {
  const path = /\/(useractions|banner|active-cards|check-ticket-available|purchase-price|sale-price)$/;
  await page.route(path, (route) => route.fulfill({ json: {} }));
  await page.goto('/');
  await logIn(page);
  await expect(pesos(page).getByText(/No pudimos cargar las cotizaciones/)).toBeVisible();
  await expect(pesos(page).getByText('Mi dinero')).toBeVisible();
  await expect(amounts(page).first()).toHaveText('845.320,75');
});

test('a blocked dollar account shows a notice, and closing it leads back to the pesos', async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'dolarcerrado');
  await selector(page).first().click();
  await page.getByRole('radio', { name: 'Dólares' }).click();
  await expect(page.getByText('Bloqueamos tu cuenta en USD por seguridad')).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await expect(pesos(page)).toBeInViewport({ ratio: 0.9 });
});

test('a customer with only a dollar account reaches their profile, and can log out', async ({ page }) => {
  await page.route(/\/account\/products$/, async (route) => {
    const response = await route.fetch();
    const accounts: { currency: string }[] = await response.json();
    await route.fulfill({ response, json: accounts.filter(({ currency }) => currency === 'USD') });
  });
  await page.goto('/');
  await fillLogin(page);
  await page.getByRole('button', { name: 'Tu perfil' }).click();
  await inFront(page.getByRole('button', { name: 'Cerrar sesión' })).click();
  await inFront(page.getByRole('button', { name: 'Sí' })).click();
  await expect(page.getByTestId('LoginScreen')).toBeVisible();
});

test('the next customer on the same phone sees nothing of the previous one', async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  await logIn(page);
  await expect(movements(page).first()).toBeVisible();
  await expectAccessible(page);
  await page.clock.fastForward('05:01');
  await logIn(page, 'sindolares');
  await expect(page.getByTestId('UserName')).toHaveText('Marta');
  await expect(amounts(page)).toHaveText(['96.410,20']);
  await expect(pesos(page).getByText('Depósito inicial')).toBeVisible();
  await expect(movements(page)).toHaveCount(1);
});

test('a link to the transfers waits for the login, and opens them once', async ({ page }) => {
  await page.goto('/?t=1');
  await fillLogin(page);
  await expect(page.getByTestId('TransfersHomeScreen')).toBeVisible();
  await page.getByRole('dialog').getByRole('button').last().click();
  await page.getByTestId('Header.back').click();
  await expect(pesos(page)).toBeVisible();
  await expect(page.getByTestId('TransfersHomeScreen')).toBeHidden();
});

test('the home has no layout shifts, even if the bank takes a second for every answer', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: '**', delayMs: 1000, times: 1000 });
  await page.goto('/');
  await fillLogin(page);
  await expect(amounts(page).first()).toHaveText('845.320,75');
  const moves = page.evaluate(async () => {
    const found: string[] = [];
    new PerformanceObserver((list) => {
      for (const { value, sources } of list.getEntries() as (PerformanceEntry & {
        value: number;
        sources: { node: Node | null }[];
      })[])
        if (value > 0.001) found.push(...sources.map(({ node }) => node?.textContent ?? 'gone by now'));
    }).observe({ type: 'layout-shift' });
    await new Promise((over) => setTimeout(over, 6000));
    return found;
  });
  await expect(pesos(page).getByText('Promociones')).toBeVisible();
  await expect(movements(page).first()).toBeAttached();
  expect(await moves).toEqual([]);
});

test('customers find their way though the bank lacks some of their data', async ({ page, bank }) => {
  const lacks = (path: string, ...names: string[]) =>
    bank.fault({ path, times: 99, fields: Object.fromEntries(names.map((name) => [name, null])) });
  await lacks('api/v1/user/login', 'firstName', 'lastName', 'email', 'cuil');
  await lacks('api/v1/alias', 'alias');
  await lacks('api/v1/group-one/check-ticket-available', 'dateEvent');
  await bank.fault({ path: 'api/v1/user/phone', times: 99, fields: { countryCode: '+54', areaCode: null } });
  await page.goto('/');
  await logIn(page, 'amigo');
  await expect(page.getByText('Tus entradas de Los Faroles')).toBeVisible();

  await page.getByTestId('HomeMainButtons.buttonInsertOrExtractMoney').click();
  const data = page.getByTestId('CopyAccountData');
  await expect(data.getByText('CBU', { exact: true })).toBeVisible();
  await expect(data.getByText('Alias', { exact: true })).toBeHidden();
  await page.goBack();
  await page.getByRole('button', { name: 'Tu perfil' }).click();
  await page.getByText('Datos Personales').click();
  await expect(page.getByText(/^\+ 54 \d{8}$/)).toBeVisible();
});
