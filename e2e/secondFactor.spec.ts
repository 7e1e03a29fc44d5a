import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { repeatTransfer } from './repeatTransfer.ts';

/** Requests a code, and types the one that `write` returns. */
async function enterCode(page: Page, write: () => string | Promise<string>) {
  const sent = page.waitForResponse(/second-factor\/send$/);
  await page.getByRole('button', { name: 'Enviar código' }).click();
  await sent;
  const field = page.getByTestId('SecondFactorModal.input');
  await field.click({ position: { x: 8, y: 8 } }); // where the field's invisible name is
  await field.fill(await write());
}

const markAsSafe = (page: Page) =>
  page.getByRole('switch', { name: 'Marcar mi teléfono como seguro' }).click();
const confirm = (page: Page) => page.getByTestId('SecondFactorModal.confirmButton');
const isSent = (page: Page) => expect(page.getByTestId('TransferFooter.doneButton')).toBeVisible();
const closeError = (page: Page) => page.getByTestId('RootBottomModal').getByLabel('Cerrar').click();

const orders = (bank: PracticeBank) => bank.requests('api/v1/transfer', 'POST');

test.beforeEach(async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1')); // hides the notice for new customers
  await page.goto('/');
  await logIn(page);
});

test('in a browser that nobody has marked as safe, the password alone sends no second transfer', async ({
  page,
  bank,
}) => {
  await repeatTransfer(page);
  await enterCode(page, () => bank.code());
  await confirm(page).click();
  await isSent(page);

  await page.reload();
  await logIn(page);
  await repeatTransfer(page);
  await expect(page.getByRole('button', { name: 'Enviar código' })).toBeVisible();
  expect(await orders(bank)).toHaveLength(1);
});

test('a transfer needs the right code, later ones from a device marked as safe none', async ({
  page,
  bank,
}) => {
  test.slow(); // two logins, two transfers
  await repeatTransfer(page);
  await enterCode(page, () => '1234567');
  await expectAccessible(page);
  await expect(confirm(page)).toBeDisabled();
  await page.getByTestId('SecondFactorModal.input').fill('00000000');
  await markAsSafe(page);
  await confirm(page).click();
  await expect(page.getByText('El código es incorrecto')).toBeVisible();
  expect(await orders(bank)).toEqual([]);
  await closeError(page);

  await page.getByRole('button', { name: 'Confirmar' }).click();
  await enterCode(page, async () => (await bank.code()).replace(/^..../, '$&-'));
  await markAsSafe(page);
  await confirm(page).click();
  await isSent(page);

  await page.reload();
  await logIn(page);
  await repeatTransfer(page);
  await isSent(page);
  expect(await orders(bank)).toHaveLength(2);
  expect((await bank.outbox()).filter((message) => message.code)).toHaveLength(2);
});

test('a refused transfer is sent only once, whether or not the phone is marked as secure', async ({
  page,
  bank,
}) => {
  await bank.fault({ method: 'POST', path: 'api/v1/transfer', status: 422, times: 9 });
  await repeatTransfer(page);
  await enterCode(page, () => bank.code());
  await page.getByRole('button', { name: 'Enviar otro' }).click();
  // Screen readers ignore everything outside an open dialog.
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Nuevo código enviado');
  await page.getByTestId('SecondFactorModal.input').fill(await bank.code());
  await confirm(page).click();
  await expect(page.getByTestId('RootBottomModal')).toBeVisible();
  expect(await orders(bank)).toMatchObject([{ body: { secondFactorToken: '<hidden>' } }]);
  await closeError(page);

  await page.getByRole('button', { name: 'Confirmar' }).click();
  await enterCode(page, () => bank.code());
  await markAsSafe(page);
  await confirm(page).click();
  await expect(page.getByTestId('RootBottomModal')).toBeVisible();
  expect(await orders(bank)).toHaveLength(2);
});

test('on a device that the bank no longer trusts, the next try of a transfer asks for a code', async ({
  page,
  bank,
}) => {
  test.slow(); // two logins, two transfers
  await repeatTransfer(page);
  await enterCode(page, () => bank.code());
  await markAsSafe(page);
  await confirm(page).click();
  await isSent(page);

  const check = 'api/v1/secure-phone/is-secure';
  await bank.fault({ path: check, status: 500, next: { path: check, fields: { secure: false } } });
  await bank.fault({
    method: 'POST',
    path: 'api/v1/transfer',
    status: 422,
    body: { code: 'INVALID_TOKEN' },
  });
  await page.reload();
  await logIn(page);
  const checked = page.waitForResponse(/is-secure/);
  await repeatTransfer(page);
  await expect(page.getByText('No se pudo validar el código')).toBeVisible();
  await checked;
  await closeError(page);

  // The first code never comes, and the page may not wait for it.
  await bank.fault({ path: 'api/v1/second-factor/send', delayMs: 600_000 });
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByRole('button', { name: 'Enviar código' }).click();
  await page.getByRole('button', { name: 'Enviar otro' }).click();
  await page.getByTestId('SecondFactorModal.input').fill(await bank.code());
  await confirm(page).click();
  await isSent(page);
});
