import { mkdir, writeFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { forgetNewFunctions } from './forgetNewFunctions.ts';
import { holdBack } from './holdBack.ts';
import { fillLogin, logIn } from './logIn.ts';
import { openTransfers } from './openTransfers.ts';
import { repeatTransfer } from './repeatTransfer.ts';
import { setOffline } from './setOffline.ts';

const edgePage = '<html><span class="code-label">Error code 1015</span></html>';

for (const { answer, fault, title } of [
  { answer: '503', fault: { status: 503 }, title: 'No pudimos iniciar sesión' },
  { answer: 'a page of the edge', fault: { status: 429, body: edgePage }, title: 'Error al iniciar sesión' },
]) {
  test(`a start that gets ${answer} instead of the help texts shows an error, then begins again`, async ({
    page,
    bank,
  }) => {
    await bank.fault({ path: 'api/v1/tooltip', ...fault });
    await page.goto('/');
    await expect(page.getByText(title)).toBeVisible();
    await page.getByTestId('RootBottomModal.button').click();
    await expect(page.getByText(title)).toBeHidden();
    await logIn(page);
  });
}

test('the app starts without an error though its help texts can’t be reached', async ({ page, bank }) => {
  await bank.fault({ path: 'api/v1/tooltip', drop: true, times: 9 }); // the browser itself repeats a call that breaks off
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Iniciar Sesión' })).toBeVisible();
  await expect.poll(async () => (await bank.requests('api/v1/tooltip')).length).toBeGreaterThan(0);
  await expect(page.getByTestId('RootBottomModal.subtitleText')).toBeHidden();
});

test('visitors read the bank’s own notice while no accounts can be opened, even if its text loads later', async ({
  page,
  bank,
}) => {
  const sendTexts = await holdBack(page, /\/tooltip$/);
  await bank.flow('onboarding', false);
  await page.goto('/');
  await page.getByTestId('RootScreen.createAccount').click();
  await expect(page.getByText('No podés realizar esta operación')).toBeVisible();
  sendTexts();
  await expect(page.getByText('El servicio no está disponible')).toBeVisible();
});

test('Back closes a sheet first, then the screen, and the address never names the screen', async ({
  page,
}) => {
  await page.goto('/');
  await logIn(page);
  await page.getByTestId('movements').first().click();
  await page.getByRole('button', { name: 'Filtrar' }).click();
  await expect(page.getByRole('button', { name: 'Hoy' })).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('button', { name: 'Hoy' })).toBeHidden();
  await expect(page.getByTestId('MovementsFilterScreen.list')).toBeVisible();
  expect(new URL(page.url()).pathname).toBe('/');

  await page.goBack();
  await expect(page.getByTestId('movements').first()).toBeVisible();
});

test('Back restores no session once the app has been opened again in the same tab', async ({
  playwright,
  launchOptions,
  bank,
}) => {
  const ignoreDefaultArgs = ['--disable-back-forward-cache']; // lets Back restore a page, as on phones
  const browser = await playwright.chromium.launch({ ...launchOptions, ignoreDefaultArgs });
  const page = await browser.newPage({ baseURL: bank.url });
  await page.goto('/');
  await logIn(page);
  await page.evaluate(() => location.assign('/onboarding/1/credentials/x/token/y'));
  await expect(page.getByTestId('OBStepCreateUserScreen')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByTestId('LoginScreen.buttonLogin')).toBeVisible();
  await expect(page.getByTestId('AccountPage.ARS')).toBeHidden();
  await browser.close();
});

test('Back leaves a tab that a mail opened to the browser, which closes it', async ({ page, context }) => {
  await page.goto('/sandbox/chat');
  const opened = page.waitForEvent('popup');
  await page.evaluate(() => void window.open('/'));
  const tab = await opened;
  const create = tab.getByTestId('RootScreen.createAccount');
  await create.click();
  await expect(tab.getByTestId('PreOB.email')).toBeVisible();
  const devtools = await context.newCDPSession(tab);
  const goBack = () => tab.evaluate(() => history.back());
  await goBack();
  await expect(create).toBeVisible();
  await goBack();
  await tab.waitForTimeout(1000);
  // Android closes the tab when Back is pressed at its first entry.
  expect(await devtools.send('Page.getNavigationHistory')).toMatchObject({ currentIndex: 0 });
  await create.click();
  await expect(tab.getByTestId('PreOB.email')).toBeVisible();
  await goBack();
  await expect(create).toBeVisible();
});

async function sendMoney(page: Page, bank: PracticeBank) {
  await logIn(page);
  await page.getByRole('tab', { name: 'Transferir' }).click();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await page.getByTestId('Header.back').last().click();
  await repeatTransfer(page);
  await confirmByCode(page, bank);
  await expect(page.getByText('¡Se realizó tu transferencia!')).toBeVisible();
}

test('an iPhone that gets no newer browser can send money', async ({ page, bank }) => {
  await page.addInitScript(forgetNewFunctions);
  await page.goto('/');
  await sendMoney(page, bank);
});

test('a browser that stores nothing can send money', async ({ playwright, launchOptions, bank }, info) => {
  const blocked = { profile: { default_content_setting_values: { cookies: 2 } } }; // Chromium's "block all site data"
  const profile = info.outputPath('profile');
  await mkdir(`${profile}/Default`, { recursive: true });
  await writeFile(`${profile}/Default/Preferences`, JSON.stringify(blocked));
  const options = { ...launchOptions, baseURL: bank.url, locale: 'es-AR' };
  const context = await playwright.chromium.launchPersistentContext(profile, options);
  const page = await context.newPage();
  await page.goto('/');
  expect(await page.evaluate('try { Boolean(localStorage) } catch { false }')).toBe(false);
  await sendMoney(page, bank);
  await context.close();
});

test('a short link opened before the login is followed once after it', async ({ page, bank }) => {
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1')); // Back would close that notice
  await page.goto('/r/94wQ');
  await fillLogin(page);
  await expect(page.getByText('Nueva transferencia')).toBeVisible({ timeout: 15_000 });
  await page.goBack();
  await expect(page.getByTestId('movements').first()).toBeVisible();
  expect(await bank.requests('api/v1/user/login')).toHaveLength(1);
});

for (const [path, flow, notice] of [
  ['tc-home-summary', 'credit_cards', 'Estamos haciendo mejoras'],
  ['prestamos', 'loans', 'Estamos haciendo mejoras'],
  ['home-qr', 'modo_qr', 'Estamos mejorando tu experiencia'],
] as const)
  test(`a link to /${path} says that the bank has switched ${flow} off, and leads home`, async ({
    page,
    bank,
  }) => {
    await bank.flow(flow, false);
    await page.goto(`/${path}`);
    await fillLogin(page);
    await expect(page.getByText(notice)).toBeVisible();
    await page.getByRole('button', { name: /^(Aceptar|Volver al inicio)$/ }).click();
    await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  });

test('an error about the start closes once the customer is logged in', async ({ page }) => {
  const refuseStart = await holdBack(page, /\/tooltip$/, { status: 503 });
  const letIn = await holdBack(page, /\/user\/login$/);
  await page.goto('/');
  await fillLogin(page);
  refuseStart();
  await expect(page.getByText('No pudimos iniciar sesión')).toBeVisible();
  letIn();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  await expect(page.getByText('No pudimos iniciar sesión')).toBeHidden();
});

test('a feature whose code is still loading shows its header at once, and can be left', async ({ page }) => {
  const held: (() => void)[] = [];
  await page.route(/TransferStack-/, (route) => void held.push(() => void route.continue()));
  await page.goto('/');
  await logIn(page);
  await page.getByRole('tab', { name: 'Transferir' }).click();
  await expect(page.getByRole('heading', { name: 'Transferencias' })).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Cargando' }).last()).toBeVisible();
  await page.getByTestId('Header.back').last().click();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();

  await page.getByRole('tab', { name: 'Transferir' }).click();
  for (const release of held) release();
  await expect(page.getByText('Nueva transferencia')).toBeVisible();
});

test('a page that was open during a release loads anew once it lacks a file of the old one', async ({
  page,
}) => {
  let visits = 0;
  await page.route('/', async (route) => {
    if (!route.request().isNavigationRequest() || visits++ > 0) return route.continue();
    const response = await route.fetch();
    const body = (await response.text()).replace(/(index-\w+\.js)/, '$1?old');
    await route.fulfill({ response, body });
  });
  await page.route(/TransferStack-/, (route) => (visits === 1 ? route.abort() : route.continue()));
  await page.goto('/');
  await logIn(page);
  await page.getByRole('tab', { name: 'Transferir' }).click();
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await logIn(page);
  await page.getByRole('tab', { name: 'Transferir' }).click();
  await expect(page.getByText('Nueva transferencia')).toBeVisible();
  expect(visits).toBe(2);
});

test('a screen that features share shows its title each time it is opened', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  for (const _time of ['first', 'second']) {
    await page.getByTestId('HomeMainButtons.buttonInsertOrExtractMoney').click();
    await expect(page.getByRole('heading', { name: 'Depositar o extraer' })).toBeVisible();
    await page.getByText('En Efectivo').click();
    await expect(page.getByRole('heading', { name: 'Depositar o extraer' })).toBeVisible();
    await page.goBack();
  }
});

test('each page has one header, the result of an operation none, and Back never returns to the operation', async ({
  page,
}) => {
  const arrows = page.getByTestId('Header.back').filter({ visible: true });
  await page.goto('/');
  await logIn(page);
  await page.getByText('Más', { exact: true }).first().click();
  await page.getByText('Ver resúmenes').click();
  await expect(page.getByRole('heading', { name: 'Resúmenes' })).toBeVisible();
  await expect(arrows).toHaveCount(1);

  await openTransfers(page);
  await page.getByText('Contactos', { exact: true }).first().click();
  await page.getByRole('button', { name: 'Nuevo contacto' }).click();
  await page.getByTestId('AccountSelectorModal').getByTestId('ARS').click();
  await page.getByTestId('NewBeneficiaryScreen.inputCBU').fill('club.norte');
  await page.getByTestId('NewBeneficiaryScreen.buttonValidate').click();
  await expect(page.getByRole('heading', { name: 'Confirmar' })).toBeVisible();
  await expect(arrows).toHaveCount(1);
  const save = await holdBack(page, /\/contacts$/);
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByTestId('ContainerParent.loader')).toBeVisible();
  await page.goBack(); // has no effect while the contact is being saved
  await expect(page.getByRole('heading', { name: 'Confirmar' })).toBeVisible();
  save();

  await expect(page.getByTestId('NewDoneScreen')).toBeVisible();
  await expect(arrows).toHaveCount(0);
  await page.goBack();
  await expect(page.getByText('Nueva transferencia')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
});

test('a lost connection is shown even over a sheet, and doesn’t block Back', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Tu perfil' }).click(); // makes no calls that could fail offline
  await page.getByRole('button', { name: 'Cerrar sesión' }).click();
  await setOffline(page, true);
  await page.getByRole('dialog').getByText('Revisá tu conexión').click(); // a click proves that nothing covers the notice
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByTestId('Header.back').filter({ visible: true }).click();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
});

test('a wide window shows the app as one column, and sheets stay inside it', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/');
  await logIn(page);
  const column = { x: 400, width: 480 };
  expect(await page.getByTestId('AccountScreen').boundingBox()).toMatchObject(column);
  await page.getByText('Más', { exact: true }).first().click();
  expect(await page.locator('dialog:modal').boundingBox()).toMatchObject(column);
  await page.keyboard.press('Escape');

  const field = page.getByTestId('DropdownAccountSelector').first();
  const place = await field.boundingBox();
  await field.click();
  const list = await page.getByTestId('DropdownOptions.ARS').boundingBox();
  expect(list?.x).toBe(place?.x);
});
