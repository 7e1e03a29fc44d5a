import type { Page } from '@playwright/test';

import { drawCode } from './camera/drawCode.ts';
import { seeing } from './camera/film.ts';
import { confirmByCode } from './confirmByCode.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { logIn } from './logIn.ts';

test.use({ app: 'dist-gallery', permissions: ['camera'] });
test.use(seeing({ width: 1280, height: 960 }, async () => [await drawCode('lumo-qr:cafe:1')]));

const PAYMENT = 'api/v1/debin/qr/payment';

/** Logs in and opens the scanner. The camera sees a shop's code. */
async function scan(page: Page) {
  await page.goto('/?section=hiddenFeatures');
  await logIn(page);
  await page.getByRole('button', { name: 'Pagar con QR' }).click();
}

/** Confirms with a code, which also marks the phone as secure. */
async function confirm(page: Page, bank: PracticeBank) {
  await page.getByTestId('QRConfirmScreen.buttonConfirm').click({ timeout: 30_000 });
  await page.getByRole('button', { name: 'Activar ahora' }).click();
  await confirmByCode(page, bank);
}

test('a shop’s QR code is scanned and paid once, straight from the account', async ({ page, bank }) => {
  await scan(page);
  await confirm(page, bank);
  await expect(page.getByText('¡Pagaste $ 4800 a Café Los Tilos con éxito!')).toBeVisible({
    timeout: 20_000,
  });
  expect(await bank.requests(PAYMENT)).toMatchObject([{ status: 200, body: { qr: 'lumo-qr:cafe:1' } }]);
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await expect(page.getByText('840.520,75')).toBeVisible(); // 845.320,75 less 4.800
});

test('a QR payment whose answer gets lost shows as pending, not as done', async ({ page, bank }) => {
  await scan(page);
  await bank.fault({ method: 'POST', path: PAYMENT, drop: true, carriedOut: true });
  await confirm(page, bank);
  await expect(page.getByText('!Tu pago por $ 4800 a Café Los Tilos está en proceso!')).toBeVisible({
    timeout: 20_000,
  });
  await expect(page.getByText('La acción se realizó exitosamente.')).toBeHidden();
  expect(await bank.requests(PAYMENT)).toHaveLength(1);
});

test('an invalid QR code shows an error, and the camera scans again', async ({ page, bank }) => {
  await bank.fault({ path: 'api/v1/debin/qr/payment-order', status: 404 });
  await scan(page);
  await expect(page.getByText('El QR escaneado es inválido')).toBeVisible({ timeout: 30_000 });
  await page.getByTestId('CustomErrorScreen.confirmButton').click();
  await expect(page.getByTestId('QRConfirmScreen')).toBeVisible({ timeout: 30_000 });
});
