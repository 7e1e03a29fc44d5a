import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { logIn } from './logIn.ts';

test.use({
  geolocation: { latitude: -34.6037, longitude: -58.3816 },
  permissions: ['geolocation', 'clipboard-read', 'clipboard-write'],
});

const amount = (page: Page) => page.getByTestId('inputExtraction');
const goOn = (page: Page) => page.getByTestId('continueExtraction');
const machines = (page: Page) => page.getByRole('application', { name: 'Mapa' }).getByRole('button');

async function openExtractions(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await page.getByTestId('HomeMainButtons.buttonMoreActions').click();
  await page.getByRole('button', { name: 'Extracción sin tarjeta' }).click();
}

async function openMachines(page: Page) {
  await page.goto('/');
  await logIn(page);
  await page.getByTestId('HomeMainButtons.buttonInsertOrExtractMoney').click();
  await page.getByRole('tab', { name: 'En Efectivo' }).click();
}

test('with 4000 of the daily 10000 used, 6000 can be withdrawn, but not 6001', async ({ page, bank }) => {
  await openExtractions(page, 'efectivo');
  await page.getByRole('button', { name: 'Extraer', exact: true }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Extraer para mí' }).click();
  await amount(page).fill('6001');
  await expect(page.getByText('Llegaste al límite de extracción diaria de $10.000')).toBeVisible();
  await expect(goOn(page)).toBeDisabled();
  await amount(page).fill('6000');
  await goOn(page).dblclick();
  await confirmByCode(page, bank, 'efectivo');

  await expect(page.getByText('¡Orden de extracción generada!')).toBeVisible();
  expect(await bank.requests('api/v1/extractions', 'POST')).toMatchObject([
    { status: 200, body: { amount: 6000 } },
  ]);
  expect((await bank.outbox('efectivo'))[0]?.text).toMatch(/^Tu PIN es \d{4}\..*6\.000,00/);
  await page.goBack();
  await expect(page.getByText('44.000,00')).toBeVisible();
});

test('a withdrawal for a new contact saves the contact once, even if retried', async ({ page, bank }) => {
  await openExtractions(page);
  await page.getByRole('button', { name: 'Extraer', exact: true }).click();
  await page.getByRole('button', { name: 'Extraer para terceros' }).click();
  const field = (name: string) => page.getByTestId(`WOCAddBeneficiaryScreen.${name}`);
  const next = field('continue');
  await field('firstName').fill('An4a');
  await field('lastName').fill('Paz');
  await field('email').fill('ana@correo');
  await expect(page.getByText(/^Ingresá 8 dígitos/)).toBeVisible();
  await field('dni').fill('30.111.222');
  await expect(page.getByText(/^Ingresá 8 dígitos/)).toBeHidden();
  await expect(next).toBeDisabled();
  await field('dni').focus();
  await expect(page.getByText('Ingresá un email válido')).toBeVisible();
  await field('email').fill('ana@correo.example');
  await next.click();
  await expect(page.getByRole('dialog').getByText('ana@correo.example')).toBeVisible();
  await page.getByRole('button', { name: 'Listo' }).click();

  await expect(page.getByText('Para Ana Paz')).toBeVisible();
  await amount(page).fill('5000');
  await bank.fault({
    method: 'POST',
    path: 'api/v1/extractions',
    status: 422,
    body: { code: 'EXTRACTION_EXCEED_LIMIT' },
  });
  await goOn(page).click();
  await confirmByCode(page, bank, 'cliente');
  await expect(page.getByText('Se superó el límite de extracción diario')).toBeVisible();
  await page.keyboard.press('Escape');
  await amount(page).fill('4000');
  await goOn(page).click();
  await confirmByCode(page, bank, 'cliente');
  await expect(page.getByText(/generada!\s+El PIN llega por e-mail a quien/)).toBeVisible();
  expect(await bank.requests('api/v1/extraction/contacts', 'POST')).toMatchObject([
    { status: 200, body: { name: 'Ana' } },
  ]);
  expect((await bank.outbox('ana@correo.example'))[0]?.text).toContain('4.000,00');
});

test('a withdrawal whose answer gets lost shows as done, and is sent once', async ({ page, bank }) => {
  const written = { documentNumber: '033456789' }; // in the bank's own way
  await bank.fault({ path: 'api/v1/extractions/history', times: 99, fields: written });
  await openExtractions(page);
  await page.getByRole('button', { name: 'Paula Ferreyra' }).click();
  await amount(page).fill('700');
  await bank.fault({ method: 'POST', path: 'api/v1/extractions', drop: true, carriedOut: true });
  await goOn(page).click();
  await confirmByCode(page, bank, 'cliente');
  await expect(page.getByText('¡Orden de extracción generada!')).toBeVisible();
  expect(await bank.requests('api/v1/extractions', 'POST')).toHaveLength(1);
});

test('a past withdrawal can be repeated within the daily limit', async ({ page, bank }) => {
  const before = { email: 'antes@correo.example', documentNumber: '032109845' };
  await bank.fault({ path: 'api/v1/extractions/history', times: 99, fields: before });
  await openExtractions(page, 'efectivo');
  await page.getByRole('tab', { name: 'Mis extracciones' }).click();
  const repeat = async () => {
    await page
      .getByRole('button', { name: /Nicolás Herrera.*4\.000/ })
      .first()
      .click();
    await page.getByRole('button', { name: 'Repetir extracción' }).click();
  };
  await repeat();
  const letGo = await holdBack(page, /\/extractions$/);
  await confirmByCode(page, bank, 'efectivo');
  await expect(page.getByTestId('ContainerParent.loader')).toBeVisible();
  for (let back = 0; back < 2; back += 1) await page.goBack(); // has no effect while the cash is being ordered
  letGo();
  await expect(page.getByText('Extracción por $4.000,00 solicitada.')).toBeVisible();
  const contact = { email: 'efectivo@correo.example' }; // today's address, not the one of the past withdrawal
  expect(await bank.requests('api/v1/extractions', 'POST')).toMatchObject([
    { body: { extractionContact: contact } },
  ]);
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await page.getByTestId('HomeMainButtons.buttonMoreActions').click();
  await page.getByRole('button', { name: 'Extracción sin tarjeta' }).click();
  await page.getByRole('tab', { name: 'Mis extracciones' }).click();
  await repeat();
  await expect(page.getByText('Llegaste al límite de extracción diaria de $10.000')).toBeVisible();
});

test('a withdrawal repeated for somebody else says that they get the PIN', async ({ page, bank }) => {
  const unknown = { documentType: null, active: null };
  await bank.fault({ path: 'api/v1/extractions/history', times: 99, fields: unknown });
  await openExtractions(page);
  await page.getByRole('tab', { name: 'Mis extracciones' }).click();
  await page
    .getByRole('button', { name: /Paula Ferreyra.*\$/ })
    .first()
    .click();
  await page.getByRole('button', { name: 'Repetir extracción' }).click();
  await confirmByCode(page, bank);
  await expect(
    page.getByText(/solicitada\.\s+¿Cómo extrae el dinero mi contacto\?\s+Recibirá un/),
  ).toBeVisible();
  await expect(page.getByText('Recibiras')).toBeHidden();
  const contact = { documentNumber: '33456789', documentType: 'DNI', active: true };
  expect(await bank.requests('api/v1/extractions', 'POST')).toMatchObject([
    { body: { extractionContact: contact } },
  ]);
});

test('while withdrawals are switched off, none can be ordered', async ({ page, bank }) => {
  await bank.flow('cash_extractions', false);
  await openExtractions(page);
  await expect(page.getByText('Estamos haciendo mejoras')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  await expect(page.getByTestId('WOCMapsScreen')).toBeHidden();
});

for (const [way, fault] of [
  ['fail to load', { status: 500 }],
  ['never come', { delayMs: 600_000 }],
] as const)
  test(`cash can be ordered though the contacts ${way}`, async ({ page, bank }) => {
    await bank.fault({ path: 'api/v1/extraction/contacts', ...fault });
    await openExtractions(page);
    await expect(page.getByRole('button', { name: 'Reintentar' })).toBeVisible();
    await page.getByRole('button', { name: 'Extraer', exact: true }).click();
    await page.getByRole('button', { name: 'Extraer para mí' }).click();
    await expect(page.getByText('Saldo: $845.320,75')).toBeVisible();
  });

test('a past withdrawal isn’t repeated once withdrawals are switched off', async ({ page, bank }) => {
  await openExtractions(page);
  await page.getByRole('tab', { name: 'Mis extracciones' }).click();
  await page
    .getByRole('button', { name: /Paula Ferreyra.*\$/ })
    .first()
    .click();
  await bank.flow('cash_extractions', false);
  await page.getByRole('button', { name: 'Repetir extracción' }).click();
  await expect(page.getByText('Estamos haciendo mejoras')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Enviar código' })).toBeHidden();
});

test('the alias is shown in capitals, but copied unchanged', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByTestId('HomeMainButtons.buttonInsertOrExtractMoney').click();
  await expect(page.getByText('CLIENTE.PESOS.LUMO')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Copiar Alias' }).click();
  await page.getByRole('button', { name: 'Copiar Alias' }).click();
  await expect(page.getByText('Copiado!')).toHaveCount(1);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('cliente.pesos.lumo');
});

test('the map shows the cash machines of the area in view, and their services', async ({ page, bank }) => {
  await openMachines(page);
  const machine = machines(page).first();
  await machine.click();
  const sheet = page.getByTestId('AtmSheet');
  await expect(sheet.getByText(/^\d{2,4} m\.$/)).toBeVisible();
  await expect(sheet.getByText('Insertá los billetes.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();

  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(100, 200, { steps: 5 });
  await page.mouse.move(20, 150, { steps: 5 });
  await page.mouse.up();
  await expect(sheet).toBeHidden();
  await expect.poll(async () => (await bank.requests('api/v1/atm')).length).toBeGreaterThan(1);
  const [latest, ...earlier] = await bank.requests('api/v1/atm');
  expect(Number(latest?.query.longitude)).toBeGreaterThan(Number(earlier[0]?.query.longitude));
});

test('a withdrawal can start from a machine on the map, unless withdrawals are switched off', async ({
  page,
  bank,
}) => {
  const extract = async () => {
    await machines(page).first().click();
    await page.getByTestId('AtmSheet').getByRole('button', { name: 'Extraer dinero sin tarjeta' }).click();
  };
  await bank.flow('cash_extractions', false);
  await openMachines(page);
  // The panel collapses by itself after a moment.
  await page.getByRole('button', { name: 'Explorar', expanded: false }).press('Enter');
  await page.getByRole('radio').last().click();
  await extract();
  await page.getByRole('dialog').getByRole('button', { name: 'Aceptar' }).click();
  await bank.flow('cash_extractions', true);
  await extract();
  await expect(amount(page)).toBeFocused();
});

test('each of two cash machines in one branch can be chosen on the map', async ({ page }) => {
  await openExtractions(page);
  await page.getByRole('button', { name: '2 lugares juntos' }).first().click();
  await page.getByRole('button', { name: 'Alsina 1840, hall' }).click();
  await expect(page.getByTestId('AtmSheet').getByText('Alsina 1840, hall')).toBeVisible();
});

test.describe('without the customer’s location', () => {
  test.use({ permissions: [] });

  test('the map shows Buenos Aires with its machines, and says why', async ({ page }) => {
    await openMachines(page);
    await expect(page.getByText(/^No sabemos dónde estás/)).toBeVisible();
    await expect(page.getByText('Buenos Aires')).toBeVisible();
    await expect(machines(page).first()).toBeInViewport();
  });
});
